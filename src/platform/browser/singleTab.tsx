import { type ComponentType, useEffect, useState } from 'react';
import { PageNotice } from './PageNotice';

/**
 * Lets only one tab of the browser run the app, by a lock that all tabs share. A second one would find the
 * database in use, and its sign-in would end the session of the first. So it waits until that one is closed.
 */

let hasLock = false;

const locked = new Promise<void>((resolve) => {
  const holdUntilClosed = () => {
    hasLock = true;
    resolve();
    return new Promise<never>(() => {});
  };
  // Pages from another machine have no locks, unless they come by https.
  if (isSecureContext) navigator.locks.request('velmora', holdUntilClosed);
  else holdUntilClosed();
});

/** After a reload, the old page may keep the lock for a moment. */
const RELOAD_MS = 2000;

/** Resolves when it is clear whether another tab runs the app. */
export const waitForLock = (): Promise<void> =>
  Promise.race([locked, new Promise<void>((resolve) => setTimeout(resolve, RELOAD_MS))]);

/** Shows a notice in place of the app until this tab has the lock. */
export function inSingleTab(App: ComponentType): ComponentType {
  return function SingleTabApp() {
    const [isRunning, setIsRunning] = useState(hasLock);
    useEffect(() => {
      locked.then(() => setIsRunning(true));
    }, []);
    return isRunning ? (
      <App />
    ) : (
      <PageNotice
        title="Velmora is open in another tab"
        hint="It opens here as soon as you close that one."
      />
    );
  };
}
