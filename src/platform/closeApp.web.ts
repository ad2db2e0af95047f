let end = (): void => undefined;

/** A page can't end itself: the app is taken down, and a page without controls stays. */
export const closeApp = (): void => end();

export function whenClosed(listener: () => void): void {
  end = listener;
}
