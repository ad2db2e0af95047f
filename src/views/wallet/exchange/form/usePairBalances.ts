import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Session } from '@/api/transferApi';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { useBalances } from './useBalances';

/** The balances of the chosen pair. They are asked for again when the user comes back to the page. */
export function usePairBalances(
  session: Session,
  { from, to }: Pair<ExchangeKind>,
  onFailure: (error: unknown) => void,
) {
  const { shown, current, expire, set } = useBalances(session);
  const isFocused = useIsFocused();
  const [round, setRound] = useState(0);

  const both = async () => ({ from: await current(from), to: await current(to) });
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
    /** What is known so far. */
    shown: { from: shown[from], to: shown[to] },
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
