import type { TokenizingCoin } from '@/api/contract/tokenizingRoutes';
import { FEES } from '@/config/generalConstants';
import { exactSum } from './exactSum';
import type { Pair } from './exchangePairs';

/** All fees, for the screens that show them and the services that charge them. */

/** The fee for a transfer of sKova, cKova or Dorvik. Paid in that coin, on top of the amount. */
export const transferFee = (): number => FEES;

/** For exchanging one coin for another. Part of the amount; exchanges from and to Zibu are free. */
export const exchangeFee = ({ from, to }: Pair): number =>
  from === 'zibu' || to === 'zibu' ? 0 : 1;

/** For paying out what land has earned, in the coin that is paid out. */
export const settlementFee = (): number => 1;

/** For replacing a user's keys, in sKova. */
export const keyReissueFee = (): number => 1;

/** For downloading a coin's whole history, in that coin. */
export const wholeHistoryFee = (): number => 1;

/** For turning coins into tokens, in per cent of the amount. */
export const TOKENIZING_FEES: Record<TokenizingCoin, number> = { KOVA: 3, DORVIK: 73 };

/** Part of the amount. */
export const tokenizingFee = (coin: TokenizingCoin, amount: number): number =>
  exactSum((amount * TOKENIZING_FEES[coin]) / 100);
