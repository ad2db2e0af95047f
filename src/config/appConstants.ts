/**
 * Every constant that features share, under one name: the type checker refuses a name that two of
 * these tables give. They carry pictures, so start-up code takes what it needs from the tables.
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
