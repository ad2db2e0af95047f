import { type ComponentType, useEffect, useState } from 'react';
import { whenClosed } from '../closeApp.web';
import { PageNotice } from './PageNotice';

/** Unmounts the app when it closes, so that nothing of it goes on running in the page. */
export function unmountOnClose(App: ComponentType): ComponentType {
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
