import { lazyScreen } from '@/components/lazyScreen';
import { LoadingPicture } from './startup/LoadingPicture';

// The first picture needs no store, no navigation and no texts: they load behind it.
const Main = lazyScreen(() => import('./Main'), LoadingPicture);

export const App = () => <Main />;
