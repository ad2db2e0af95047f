import { type ReactElement, Suspense } from 'react';
import { Ground } from './Ground';

/** For a navigator's `screenLayout`: a screen's code loads when it opens, on the app's own ground. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<Ground />}>{children}</Suspense>
);
