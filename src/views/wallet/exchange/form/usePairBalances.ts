import { useEffect, useState } from 'react';
import type { BalanceKind } from '@/api/balanceApi';
import { useIsVisible } from '@/components/useIsVisible';
import { logFailure } from '@/helpers/logFailure';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { useCoinBalance } from '@/views/wallet/assets/useCoinBalance';

/** What the user has of the two chosen kinds. Both are asked for together, and once while the user is on the form. */
export function usePairBalances(pair: Pair<ExchangeKind>) {
  const [known] = useState(() => new Map<BalanceKind, number>());
  const isVisible = useIsVisible();
  // biome-ignore lint/correctness/useExhaustiveDependencies: an exchange may end while the user is elsewhere.
  useEffect(() => known.clear(), [isVisible]);
  const from = useCoinBalance(pair.from, known);
  const to = useCoinBalance(pair.to, known);
  return {
    from,
    to,
    /** The balances of now. Rejects when one can't be had. */
    both: async () => {
      const [paid, received] = await Promise.all([from.current(), to.current()]);
      return { from: paid, to: received };
    },
    /** After an exchange. */
    set: (balances: { from: number; to: number }) => {
      from.set(balances.from);
      to.set(balances.to);
    },
    /** When the service may know better than the form. */
    reload: () => {
      known.clear();
      for (const { refresh } of [from, to]) {
        refresh().catch((error) => logFailure('refreshing the balance', error));
      }
    },
  };
}
