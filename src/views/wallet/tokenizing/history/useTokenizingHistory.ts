import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TokenizingCoin, TokenizingHistoryRow } from '@/api/contract/tokenizingRoutes';
import { tokenizingApi } from '@/api/tokenizingApi';
import { useRefreshCooldown } from '@/components/useRefreshCooldown';
import { useTask } from '@/components/useTask';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { COIN_NAME } from '@/config/textConstants';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { TOKENIZING_COINS } from '@/views/wallet/tokenizing/coins';

const KEYS: Record<TokenizingCoin, string> = {
  KOVA: STORAGE_KEYS.TOKENIZING_HISTORY_KOVA,
  DORVIK: STORAGE_KEYS.TOKENIZING_HISTORY_DORVIK,
};

type Rows = readonly TokenizingHistoryRow[];

/** What the user has tokenized, by coin. The phone keeps what it last got from the service. */
export function useTokenizingHistory() {
  const dispatch = useAppDispatch();
  const session = useSession();
  const [coin, setCoin] = useState<TokenizingCoin>(COIN_NAME);
  const [histories, setHistories] = useState<Partial<Record<TokenizingCoin, Rows>>>({});
  const { busy, start } = useTask();

  const showStored = useEffectEvent((of: TokenizingCoin, stored: string | null) => {
    const rows: Rows = stored ? JSON.parse(stored) : [];
    setHistories((now) => ({ [of]: rows, ...now }));
  });
  useEffect(() => {
    for (const one of TOKENIZING_COINS) {
      keyValueStore
        .get(KEYS[one])
        .then((stored) => showStored(one, stored))
        .catch((error) => logFailure('reading a tokenizing history', error));
    }
  }, []);

  const latest = useRef<Partial<Record<TokenizingCoin, Promise<Rows>>>>({});
  const load = async (of: TokenizingCoin) => {
    const asked = tokenizingApi.fetchTokenizingHistory(of, session);
    latest.current[of] = asked;
    const rows = await asked;
    // A late answer to an earlier request lacks what has been tokenized since.
    if (latest.current[of] !== asked) return;
    setHistories((now) => ({ ...now, [of]: rows }));
    await keyValueStore.set(KEYS[of], JSON.stringify(rows));
  };
  // A request that waited last time may have been carried out long ago.
  const loadAll = useEffectEvent(() => Promise.all(TOKENIZING_COINS.map(load)));
  useEffect(() => {
    loadAll().catch((error) => logFailure('looking for news of tokenized coins', error));
  }, []);

  const run = (task: () => Promise<void>) =>
    start(() => task().catch((error) => showRequestError(dispatch, error)));

  const { cooldownSeconds, refresh } = useRefreshCooldown(
    STORAGE_KEYS.TOKENIZING_RELOAD_STAMP,
    () => load(coin),
  );

  return {
    coin,
    choose: setCoin,
    rows: histories[coin] ?? [],
    isLoading: busy,
    cooldownSeconds,
    refresh: () => run(refresh),
    /** Right after a request, whatever is left of the button's cooldown. */
    showNew: (tokenized: TokenizingCoin) => {
      setCoin(tokenized);
      run(() => load(tokenized));
    },
  };
}

export type TokenizingHistory = ReturnType<typeof useTokenizingHistory>;
