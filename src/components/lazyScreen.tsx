import { type ComponentType, type ReactElement, useEffect, useState } from 'react';
import { logFailure } from '@/helpers/logFailure';
import { loadPageAnew } from '@/platform/loadPageAnew';
import { ScreenSpinner } from './LoadingSpinner';

type Import<Props> = () => Promise<{ default: ComponentType<Props> }>;

interface LazyScreen<Props> {
  (props: Props): ReactElement;
  /** Loads the code early, for a screen that will open soon. */
  preload: () => Promise<void>;
}

/**
 * A screen whose code loads when it first opens. Unlike React's `lazy`, it retries when loading fails, and
 * shows at once when its code is already there.
 */
export function lazyScreen<Props extends object>(
  load: Import<Props>,
  Fallback: ComponentType = ScreenSpinner,
): LazyScreen<Props> {
  const loader: Loader<Props> = {
    Fallback,
    preload: async () => {
      loader.Screen ??= (await load()).default;
    },
  };
  return Object.assign((props: Props) => <LoadedScreen loader={loader} props={props} />, {
    preload: loader.preload,
  });
}

const RETRY_MS = 3000;

interface Loader<Props> {
  /** Shows until the code is there. */
  Fallback: ComponentType;
  preload: () => Promise<void>;
  Screen?: ComponentType<Props>;
}

interface LoadedScreenProps<Props> {
  loader: Loader<Props>;
  props: Props;
}

function LoadedScreen<Props extends object>({ loader, props }: LoadedScreenProps<Props>) {
  const [isReady, setIsReady] = useState(loader.Screen !== undefined);
  useEffect(() => {
    if (isReady) return;
    let isOpen = true;
    const open = async (isRetry: boolean) => {
      try {
        await loader.preload();
        if (isOpen) setIsReady(true);
      } catch (error) {
        logFailure('loading a screen', error);
        if (isRetry && isOpen) await loadPageAnew();
        setTimeout(() => isOpen && open(true), RETRY_MS);
      }
    };
    open(false);
    return () => {
      isOpen = false;
    };
  }, [loader, isReady]);
  const { Screen, Fallback } = loader;
  return isReady && Screen ? <Screen {...props} /> : <Fallback />;
}
