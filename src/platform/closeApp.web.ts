let end = (): void => undefined;

/**
 * A script can't close the page. The app is removed from it instead, and a page without controls
 * stays.
 */
export const closeApp = (): void => end();

export function whenClosed(listener: () => void): void {
  end = listener;
}
