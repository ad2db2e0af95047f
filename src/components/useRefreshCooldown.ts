import { answerOf } from '@/api/failures';
import { WALLET_REFRESH_COOLDOWN } from '@/config/walletAssetKinds';
import { useCooldown } from './useCooldown';

/** Throttles the refresh of a list: after each one, its button is disabled for some seconds. */
export function useRefreshCooldown(
  stampKey: string,
  run: () => Promise<unknown>,
  seconds = WALLET_REFRESH_COOLDOWN,
) {
  const cooldown = useCooldown(stampKey, seconds);

  const refresh = async () => {
    await cooldown.start();
    try {
      await run();
    } catch (error) {
      // The cooldown spares the service. Without an answer the user may retry at once.
      if (!answerOf(error)) await cooldown.reset();
      throw error;
    }
  };

  return { cooldownSeconds: cooldown.secondsLeft, refresh };
}
