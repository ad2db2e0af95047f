import { AppSpinner } from '@/components/LoadingSpinner';
import { lazyScreen } from '@/components/lazyScreen';
import { UPDATE_DEPLOYMENT_KEY } from '@/config/appConfig';
import { type UpdateOptions, withUpdates } from '@/platform/updates';

// The splash screen needs no store, no navigation and no texts: they load behind it.
const Main = lazyScreen(() => import('./Main'), AppSpinner);

const updates: UpdateOptions = {
  installMode: 'onNextStart',
  deploymentKey: UPDATE_DEPLOYMENT_KEY,
  checkFrequency: 'onAppStart',
};
console.log('[update]', updates.installMode, updates.checkFrequency);

export const App = withUpdates(() => <Main />, updates);
