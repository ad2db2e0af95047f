import { useEffect, useState } from 'react';
import { AD_WAIT_MS } from '@/config/game/giftTiers';
import { AD_WATCH_DELAY } from '@/config/luckyBoxRewards';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/keyValueStore';

/**
 * Whether the player can watch an advertisement: one is ready, and the last one is long enough ago.
 * While the offer is open it is checked again and again, since the wait may end meanwhile.
 */
export function useCanWatchAd(isReady: boolean, isOpen: boolean): boolean {
  const [isWaitOver, setIsWaitOver] = useState(false);

  useEffect(() => {
    if (!isReady || !isOpen) return;
    const check = () =>
      keyValueStore.get(STORAGE_KEYS.AD_WAIT_START).then(
        (last) => setIsWaitOver(Date.now() - Number(last ?? 0) >= AD_WAIT_MS),
        // A read that failed is tried again with the next check.
        () => undefined,
      );
    check();
    const timer = setInterval(check, AD_WATCH_DELAY);
    return () => clearInterval(timer);
  }, [isReady, isOpen]);

  return isReady && isWaitOver;
}
