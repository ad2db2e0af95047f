import {
  COUNTRY_FACTORS,
  EXCHANGE_MIN_AMOUNT,
  OTHER_EXCHANGE_MIN_AMOUNT,
} from '@/config/exchangeRates';
import { exactSum } from './exactSum';
import type { Pair } from './exchangePairs';
import { exchangeFee } from './fees';

/** The amounts of an exchange, which the form shows and the services carry out. */

/** A map, since the country comes from the request, and in an object `constructor` would be found too. */
const COUNTRY_RATES: ReadonlyMap<string, number> = new Map(Object.entries(COUNTRY_FACTORS));

/** What the user gets for one unit, after the fee. */
export const exchangeRate = ({ from, to }: Pair, nationality = ''): number =>
  from === 'sKova' && to === 'cKova' ? (COUNTRY_RATES.get(nationality) ?? 1) : 1;

/** What the user gets for the whole amount. */
export const exchangedAmount = (pair: Pair, amount: number, nationality?: string): number =>
  exactSum(exactSum(amount, -exchangeFee(pair)) * exchangeRate(pair, nationality));

export const minExchangeAmount = ({ from, to }: Pair): number =>
  (from === 'gKova' && to === 'zibu') || (from === 'zibu' && to === 'gKova')
    ? EXCHANGE_MIN_AMOUNT
    : OTHER_EXCHANGE_MIN_AMOUNT;
