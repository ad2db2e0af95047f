import { WALLET_REFRESH_COOLDOWN } from '@/config/walletAssetKinds';
import { answerOf } from '@/helpers/errors';
import { useRest } from './useRest';

/** Refreshes a list. After that its button rests for some seconds. */
export function useRestingRefresh(
  stampKey: string,
  run: () => Promise<void>,
  restSeconds = WALLET_REFRESH_COOLDOWN,
) {
  const rest = useRest(stampKey, restSeconds);

  const refresh = async () => {
    await rest.begin();
    try {
      await run();
    } catch (error) {
      // Nobody has answered, so there is no service to spare.
      if (!answerOf(error)) await rest.end();
      throw error;
    }
  };

  return { cooldownSeconds: rest.secondsLeft, refresh };
}
