import { type ComponentType, type ReactElement, useEffect, useState } from 'react';
import { logFailure } from '@/helpers/logFailure';
import { ScreenOnItsWay } from './LoadingPicture';

type Code<Props> = () => Promise<{ default: ComponentType<Props> }>;

interface LazyScreen<Props> {
  (props: Props): ReactElement;
  /** Loads the code early, for a screen that will open soon. */
  prepare: () => Promise<void>;
}

/**
 * A screen whose code loads when it first opens. Unlike React's `lazy`, it tries again when loading
 * fails, and shows at once when its code is already there.
 */
export function lazyScreen<Props extends object>(
  load: Code<Props>,
  Meanwhile: ComponentType = ScreenOnItsWay,
): LazyScreen<Props> {
  const slot: Slot<Props> = {
    Meanwhile,
    prepare: async () => {
      slot.Screen ??= (await load()).default;
    },
  };
  return Object.assign((props: Props) => <InSlot slot={slot} props={props} />, {
    prepare: slot.prepare,
  });
}

const PAUSE_MS = 3000;

interface Slot<Props> {
  Meanwhile: ComponentType;
  prepare: () => Promise<void>;
  Screen?: ComponentType<Props>;
}

function InSlot<Props extends object>({ slot, props }: { slot: Slot<Props>; props: Props }) {
  const [isReady, setIsReady] = useState(slot.Screen !== undefined);
  useEffect(() => {
    if (isReady) return;
    let isOpen = true;
    const open = () =>
      slot.prepare().then(
        () => isOpen && setIsReady(true),
        (error) => {
          logFailure('loading a screen', error);
          setTimeout(() => isOpen && open(), PAUSE_MS);
        },
      );
    open();
    return () => {
      isOpen = false;
    };
  }, [slot, isReady]);
  const { Screen, Meanwhile } = slot;
  return isReady && Screen ? <Screen {...props} /> : <Meanwhile />;
}
