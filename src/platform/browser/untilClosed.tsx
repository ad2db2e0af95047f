import { type ComponentType, useEffect, useState } from 'react';
import { whenClosed } from '../closeApp.web';
import { PageNotice } from './PageNotice';

/** Removes the app from the page when it closes, so that nothing of it goes on running. */
export function untilClosed(App: ComponentType): ComponentType {
  return function ClosableApp() {
    const [closed, setClosed] = useState(false);
    useEffect(() => whenClosed(() => setClosed(true)), []);
    return closed ? (
      <PageNotice title="Velmora is closed" hint="Reload this page to open it again." />
    ) : (
      <App />
    );
  };
}
