import { useEffect, useState } from 'react';
import { type BalanceKind, balanceFetchers } from '@/api/balanceApi';
import { useFetched } from '@/components/useFetched';
import { useSchemaNames } from '@/database/useSchemaNames';
import { logFailure } from '@/helpers/logFailure';
import { useSession } from '@/store/useSession';
import { type Balances, balanceOf, loadCachedBalances } from './storedBalances';
import { useBalanceStore } from './useBalanceStore';

/**
 * What the user has of a coin, for a page on which they pay with it. The balance from last time shows at once,
 * with `isCurrent` false until the service has answered. Without one it is undefined. A page for several kinds
 * keeps in `known` those that it needn't ask for again.
 */
export function useCoinBalance(kind: BalanceKind, known?: Map<BalanceKind, number>) {
  const session = useSession();
  const { ALLCOIN_SCHEMA } = useSchemaNames();
  const { store } = useBalanceStore();
  const [stored, setStored] = useState<Balances>({});
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone may know more by the time of another choice.
  useEffect(() => {
    loadCachedBalances(ALLCOIN_SCHEMA).then(setStored, (error) =>
      logFailure('reading the balances', error),
    );
  }, [ALLCOIN_SCHEMA, kind]);

  const { answer, isKnown, failure, refresh, current, set } = useFetched(
    kind,
    async () => known?.get(kind) ?? balanceFetchers[kind](session),
    {
      keep: (balance) => {
        known?.set(kind, balance);
        store(kind, balance);
      },
    },
  );
  const last = stored[kind];
  const balance = answer ?? (last ? balanceOf(last) : undefined);
  const isCurrent = isKnown && !failure;
  return {
    balance,
    isCurrent,
    /** The most that can be typed. An old balance may be too low, so it sets no limit. */
    limit: (isCurrent ? balance : undefined) ?? Number.POSITIVE_INFINITY,
    refresh,
    current,
    set,
  };
}
