/** A page can't lock the orientation of its window. */
export function lockOrientation(): void {}
