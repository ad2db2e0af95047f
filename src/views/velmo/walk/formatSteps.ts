/** 500, 1K, 1.5K, 2K */
export const formatSteps = (steps: number): string =>
  steps < 1000 ? `${steps}` : `${steps / 1000}K`;
