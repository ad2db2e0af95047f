import { type ComponentType, lazy, Suspense } from 'react';

/** Pages with single components and screens for the flows, each at `/app/#name`. */
const pages: Record<string, () => Promise<{ default: ComponentType }>> = {
  pieces: () => import('./Pieces'),
  form: () => import('./Form'),
  backKey: () => import('./platform/BackKey'),
  windows: () => import('./platform/Windows'),
  tabs: () => import('./Tabs'),
  account: () => import('./Account'),
  session: () => import('./Session'),
  registration: () => import('./Registration'),
  countries: () => import('./Countries'),
  storage: () => import('./Storage'),
};

const name = globalThis.location.hash.slice(1);
const load = pages[name];
const Page = load && lazy(load);

export function App() {
  return <Suspense>{Page && <Page />}</Suspense>;
}
