import { type ComponentType, useEffect, useState } from 'react';
import { PageNotice } from './PageNotice';

/**
 * A phone runs an app only once. In the browser, a second page would find the database taken, and
 * its sign-in would end the session of the first. So it waits until the first one is closed.
 */

let isOnlyPage = false;

const alone = new Promise<void>((resolve) => {
  const holdUntilClosed = () => {
    isOnlyPage = true;
    resolve();
    return new Promise<never>(() => {});
  };
  // Pages from another machine have no locks, unless they come by https.
  if (isSecureContext) navigator.locks.request('velmora', holdUntilClosed);
  else holdUntilClosed();
});

/** After a reload, the old page may hold on a moment longer. */
const HAND_OVER_MS = 2000;

/** Resolves when it is clear whether another page runs the app. */
export const lookForOtherPages = (): Promise<void> =>
  Promise.race([alone, new Promise<void>((resolve) => setTimeout(resolve, HAND_OVER_MS))]);

export function inOnlyPage(App: ComponentType): ComponentType {
  return function OnlyApp() {
    const [isHere, setIsHere] = useState(isOnlyPage);
    useEffect(() => {
      alone.then(() => setIsHere(true));
    }, []);
    return isHere ? (
      <App />
    ) : (
      <PageNotice
        title="Velmora is open in another tab"
        hint="It opens here as soon as you close that one."
      />
    );
  };
}
