let end = (): void => undefined;

/** A script can't close the page. It removes the app, and the page says that the app is closed. */
export const closeApp = (): void => end();

export function whenClosed(listener: () => void): void {
  end = listener;
}
