/**
 * All constants that several features share. The app's own code imports from the single files instead,
 * since some of them load pictures.
 */
export * from './attendanceMarks';
export * from './colorPalette';
export * from './generalConstants';
export * from './homeThresholds';
export * from './luckyBoxRewards';
export * from './singleInterval';
export * from './textConstants';
export * from './textsAndInterval';
export * from './walletAssetKinds';
