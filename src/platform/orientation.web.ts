/** A page can't hold the window it is shown in. */
export function lockOrientation(): void {}
