import { useEffect, useEffectEvent } from 'react';
import type { Session } from '@/api/transferApi';
import { useCountdownSeconds } from '@/components/useCountdownSeconds';
import { WALLET_REFRESH_COOLDOWN } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { answerOf } from '@/helpers/errors';
import { syncHistory } from '@/helpers/historySync';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';

interface RefreshedHistory {
  kind: {
    /** The number of the asset kind. */
    index: number;
    /** When the history was last refreshed. */
    refreshKey: string;
  };
  session: Session;
  schemas: readonly (HistorySchema | undefined)[];
}

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** Refreshes the history. After that the button rests for a while, also in the next run of the app. */
export function useHistoryRefresh({ kind, session, schemas }: RefreshedHistory) {
  const [cooldownSeconds, setCooldownSeconds] = useCountdownSeconds(0);

  const restore = useEffectEvent((stamp: string | null) => {
    const left = Number(stamp) + WALLET_REFRESH_COOLDOWN - nowInSeconds();
    // A stamp from the future was made with a wrong clock.
    if (left > 0) setCooldownSeconds(Math.min(left, WALLET_REFRESH_COOLDOWN));
  });
  useEffect(() => {
    keyValueStore
      .get(kind.refreshKey)
      .then(restore, (error) => logFailure('reading the last refresh', error));
  }, [kind.refreshKey]);

  const refresh = async () => {
    setCooldownSeconds(WALLET_REFRESH_COOLDOWN);
    await keyValueStore.set(kind.refreshKey, String(nowInSeconds()));
    try {
      await syncHistory(kind.index, session.userId, session.token, schemas);
    } catch (error) {
      // Nobody has answered, so there is no service to spare.
      if (!answerOf(error)) {
        setCooldownSeconds(0);
        await keyValueStore.remove(kind.refreshKey);
      }
      throw error;
    }
  };

  return { cooldownSeconds, refresh };
}
