import { useEffect, useState } from 'react';
import type { TokenizingCoin, TokenizingHistoryRow } from '@/api/contract/tokenizingRoutes';
import { tokenizingApi } from '@/api/tokenizingApi';
import { useFetched } from '@/components/useFetched';
import { useRefreshCooldown } from '@/components/useRefreshCooldown';
import { useTask } from '@/components/useTask';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { COIN_NAME } from '@/config/textConstants';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';

const KEYS: Record<TokenizingCoin, string> = {
  KOVA: STORAGE_KEYS.TOKENIZING_HISTORY_KOVA,
  DORVIK: STORAGE_KEYS.TOKENIZING_HISTORY_DORVIK,
};

type Rows = readonly TokenizingHistoryRow[];

/** What the user has tokenized of a coin. The phone keeps what it last got from the service. */
function useRows(coin: TokenizingCoin) {
  const session = useSession();
  const key = KEYS[coin];
  const [stored, setStored] = useState<Rows>();
  useEffect(() => {
    keyValueStore
      .get(key)
      .then((text) => text && setStored(JSON.parse(text)))
      .catch((error) => logFailure('reading a tokenizing history', error));
  }, [key]);

  const store = (rows: Rows) =>
    keyValueStore
      .set(key, JSON.stringify(rows))
      .catch((error) => logFailure('storing a tokenizing history', error));
  const { answer, failure, refresh } = useFetched<Rows>(
    coin,
    () => tokenizingApi.fetchTokenizingHistory(coin, session),
    { keep: store, tell: (error) => logFailure('looking for news of tokenized coins', error) },
  );
  return { rows: answer ?? stored, failure, refresh };
}

/** The histories of both coins, of which one is on show. */
export function useTokenizingHistory() {
  const dispatch = useAppDispatch();
  const [coin, setCoin] = useState<TokenizingCoin>(COIN_NAME);
  const histories = { KOVA: useRows('KOVA'), DORVIK: useRows('DORVIK') };
  const { rows, failure } = histories[coin];
  const { busy, start } = useTask();

  const run = (task: () => Promise<unknown>) =>
    start(async () => {
      await task().catch((error) => showRequestError(dispatch, error));
    });
  const { cooldownSeconds, refresh } = useRefreshCooldown(
    STORAGE_KEYS.TOKENIZING_RELOAD_STAMP,
    histories[coin].refresh,
  );

  return {
    coin,
    choose: setCoin,
    rows,
    // A list from before may lack the newest request.
    knowledge: { isKnown: rows !== undefined && !failure, failure },
    isLoading: busy,
    cooldownSeconds,
    refresh: () => run(refresh),
    /** Right after a request, whatever is left of the button's cooldown. */
    showNew: (tokenized: TokenizingCoin) => {
      setCoin(tokenized);
      run(histories[tokenized].refresh);
    },
  };
}

export type TokenizingHistory = ReturnType<typeof useTokenizingHistory>;
