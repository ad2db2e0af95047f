/** A page has no say in how its window is turned. */
export function lockOrientation(): void {}
