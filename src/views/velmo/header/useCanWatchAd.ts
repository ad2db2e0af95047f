import { useEffect, useState } from 'react';
import { AD_WAIT_MS } from '@/config/game/giftTiers';
import { AD_WATCH_DELAY } from '@/config/luckyBoxRewards';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';

/**
 * Whether the player can watch an advertisement: one is ready, and the cooldown after the last one is
 * over. That is polled while the offer is open, since the cooldown may end meanwhile.
 */
export function useCanWatchAd(isReady: boolean, isOpen: boolean): boolean {
  const [isCooldownOver, setIsCooldownOver] = useState(false);

  useEffect(() => {
    if (!isReady || !isOpen) return;
    const check = () =>
      keyValueStore.get(STORAGE_KEYS.AD_WAIT_START).then(
        (last) => setIsCooldownOver(Date.now() - Number(last ?? 0) >= AD_WAIT_MS),
        // If reading it fails, the next check retries.
        () => undefined,
      );
    check();
    const timer = setInterval(check, AD_WATCH_DELAY);
    return () => clearInterval(timer);
  }, [isReady, isOpen]);

  return isReady && isCooldownOver;
}
