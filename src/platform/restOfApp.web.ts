/**
 * What late screens share stands in a script behind the one that starts the app, so that the first
 * screen need not wait for it. Whoever loads a screen from the start itself waits for it here.
 */
const arrival = new Promise<void>((resolve) => {
  if (document.readyState === 'complete') resolve();
  else document.addEventListener('DOMContentLoaded', () => resolve(), { once: true });
});

export const restOfApp = (): Promise<void> => arrival;
