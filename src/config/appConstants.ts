/**
 * All constants that the apps of the ecosystem share, as one module. This app's own code imports from the single
 * files, which say what a constant is about.
 */
export * from './attendanceMarks';
export * from './colorPalette';
export * from './ecosystemConstants';
export { EXCHANGE_MIN_AMOUNT } from './exchangeRates';
export * from './generalConstants';
export * from './homeThresholds';
export * from './luckyBoxRewards';
export * from './singleInterval';
export * from './textConstants';
export * from './textsAndInterval';
export * from './walletAssetKinds';
