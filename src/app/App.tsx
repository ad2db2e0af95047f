import { lazy, Suspense } from 'react';
import { LoadingPicture } from './startup/LoadingPicture';

// The first picture needs no store, no navigation and no texts: they load behind it.
const Main = lazy(() => import('./Main'));

export function App() {
  return (
    <Suspense fallback={<LoadingPicture />}>
      <Main />
    </Suspense>
  );
}
