import { useEffect, useEffectEvent } from 'react';
import { useCountdownSeconds } from '@/components/useCountdownSeconds';
import { WALLET_REFRESH_COOLDOWN } from '@/config/walletAssetKinds';
import { answerOf } from '@/helpers/errors';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Refreshes a list. After that its button rests for some seconds, also in the next run of the app: the
 * time of the last refresh is kept under `stampKey`.
 */
export function useRestingRefresh(
  stampKey: string,
  run: () => Promise<void>,
  restSeconds = WALLET_REFRESH_COOLDOWN,
) {
  const [cooldownSeconds, setCooldownSeconds] = useCountdownSeconds(0);

  const restore = useEffectEvent((stamp: string | null) => {
    const left = Number(stamp) + restSeconds - nowInSeconds();
    // A stamp from the future was made with a wrong clock.
    if (left > 0) setCooldownSeconds(Math.min(left, restSeconds));
  });
  useEffect(() => {
    keyValueStore
      .get(stampKey)
      .then(restore, (error) => logFailure('reading the last refresh', error));
  }, [stampKey]);

  const refresh = async () => {
    setCooldownSeconds(restSeconds);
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
