import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { SessionFields } from '@/api/contract/session';
import { useSchemaNames } from '@/database/useSchemaNames';
import { logFailure } from '@/helpers/logFailure';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { type Balances, balanceOf, loadCachedBalances } from '@/views/wallet/assets/storedBalances';
import { useBalanceStore } from '@/views/wallet/assets/useBalanceStore';
import { useBalances } from './useBalances';

/**
 * The balances of the chosen pair. They are asked for again when the user comes back to the page, and
 * stored for the list of assets.
 */
export function usePairBalances(
  session: SessionFields,
  shownPair: Pair<ExchangeKind>,
  onFailure: (error: unknown) => void,
) {
  const { from, to } = shownPair;
  const { ALLCOIN_SCHEMA } = useSchemaNames();
  const { shown, current, expire, set } = useBalances(session, useBalanceStore().store);
  const [stored, setStored] = useState<Balances>({});
  useEffect(() => {
    loadCachedBalances(ALLCOIN_SCHEMA).then(setStored, (error) =>
      logFailure('reading the balances', error),
    );
  }, [ALLCOIN_SCHEMA]);
  const lastKnown = (kind: ExchangeKind) => shown[kind] ?? balanceOf(stored[kind] ?? '0');

  const isFocused = useIsFocused();
  const [round, setRound] = useState(0);

  const both = async (pair = shownPair) => ({
    from: await current(pair.from),
    to: await current(pair.to),
  });
  const loadPairBalances = useEffectEvent(() => {
    both().catch(onFailure);
  });
  const onLeave = useEffectEvent(expire);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new pair or round needs new balances.
  useEffect(() => {
    if (isFocused) loadPairBalances();
    else onLeave();
  }, [isFocused, from, to, round]);

  return {
    /** What the service has said since the form opened. */
    shown: { from: shown[from], to: shown[to] },
    /** The same, with the balances from last time until it answers. */
    lastKnown: { from: lastKnown(from), to: lastKnown(to) },
    both,
    /** After an exchange. */
    set: (balances: { from: number; to: number }) => {
      set(from, balances.from);
      set(to, balances.to);
    },
    reload: () => {
      expire();
      setRound((last) => last + 1);
    },
  };
}
