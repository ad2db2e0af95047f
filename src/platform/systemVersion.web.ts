/** Up to this level a window has no system bars to make room for, as in a browser. */
export const apiLevel = (): number => 26;

export const releaseNumber = (): number => 8;
