import { logFailure } from '@/helpers/logFailure';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { useCoinBalance } from '@/views/wallet/assets/useCoinBalance';

/** What the user has of the two chosen kinds. Both are asked for together. */
export function usePairBalances(pair: Pair<ExchangeKind>) {
  const from = useCoinBalance(pair.from);
  const to = useCoinBalance(pair.to);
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
      for (const { refresh } of [from, to]) {
        refresh().catch((error) => logFailure('refreshing the balance', error));
      }
    },
  };
}
