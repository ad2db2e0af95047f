import { exactSum } from '@/rules/exactSum';
import { exchangedAmount } from '@/rules/exchangeAmounts';
import type { Pair } from '@/rules/exchangePairs';

export interface Sums {
  /** What the user gets. */
  received: number;
  /** The balances after the exchange. */
  fromAfter: number;
  toAfter: number;
}

/** Unknown balances count as 0. */
export function exchangeSums(
  pair: Pair,
  amount: number,
  balances: { from?: number; to?: number },
  nationality?: string,
): Sums {
  // The fee takes up the first unit.
  const received = Math.max(exchangedAmount(pair, amount, nationality), 0);
  return {
    received,
    fromAfter: balances.from === undefined ? 0 : exactSum(balances.from, -amount),
    toAfter: exactSum(balances.to ?? 0, received),
  };
}
