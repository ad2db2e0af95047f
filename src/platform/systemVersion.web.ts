/** A browser window has no system bars over it, like a window of Android's up to this level. */
export const apiLevel = (): number => 26;

export const releaseNumber = (): number => 8;
