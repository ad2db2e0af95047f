import type { AssetKind } from '@/api/contract/records';
import { COUNTRY_FACTORS, EXCHANGE_MIN_AMOUNT, LEAST_EXCHANGE } from '@/config/exchangeRules';
import { FEES } from '@/config/generalConstants';

/** The sums of an exchange, which the form shows and the services carry out. */
export interface Pair {
  from: AssetKind;
  to: AssetKind;
}

export const exchangeFee = ({ from, to }: Pair): number =>
  from === 'zibu' || to === 'zibu' ? 0 : FEES;

/** What one unit, the fee taken off, becomes. */
export const exchangeRate = ({ from, to }: Pair, nationality = ''): number =>
  from === 'sKova' && to === 'cKova' ? (COUNTRY_FACTORS[nationality] ?? 1) : 1;

export const leastExchange = ({ from, to }: Pair): number =>
  (from === 'gKova' && to === 'zibu') || (from === 'zibu' && to === 'gKova')
    ? EXCHANGE_MIN_AMOUNT
    : LEAST_EXCHANGE;
