/**
 * All constants that several features share. Some of these files load pictures, so code that runs
 * while the app starts imports from the single file it needs.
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
