import { useEffect, useEffectEvent } from 'react';
import { useCountdownSeconds } from '@/components/useCountdownSeconds';
import { WALLET_REFRESH_COOLDOWN } from '@/config/walletAssetKinds';
import { answerOf } from '@/helpers/errors';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Refreshes a list. After that its button rests for a while, also in the next run of the app: the time
 * of the last refresh is kept under `stampKey`.
 */
export function useRestingRefresh(stampKey: string, run: () => Promise<void>) {
  const [cooldownSeconds, setCooldownSeconds] = useCountdownSeconds(0);

  const restore = useEffectEvent((stamp: string | null) => {
    const left = Number(stamp) + WALLET_REFRESH_COOLDOWN - nowInSeconds();
    // A stamp from the future was made with a wrong clock.
    if (left > 0) setCooldownSeconds(Math.min(left, WALLET_REFRESH_COOLDOWN));
  });
  useEffect(() => {
    keyValueStore
      .get(stampKey)
      .then(restore, (error) => logFailure('reading the last refresh', error));
  }, [stampKey]);

  const refresh = async () => {
    setCooldownSeconds(WALLET_REFRESH_COOLDOWN);
    await keyValueStore.set(stampKey, String(nowInSeconds()));
    try {
      await run();
    } catch (error) {
      // Nobody has answered, so there is no service to spare.
      if (!answerOf(error)) {
        setCooldownSeconds(0);
        await keyValueStore.remove(stampKey);
      }
      throw error;
    }
  };

  return { cooldownSeconds, refresh };
}
