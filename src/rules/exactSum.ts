import { DECIMALS } from '@/config/generalConstants';

const ONE = 10 ** DECIMALS;

/**
 * Adds amounts of coin; take away by a minus sign. Amounts have up to six decimals. They are added as
 * whole millionths, because JavaScript makes 0.30000000000000004 of 0.1 and 0.2.
 */
export const exactSum = (...amounts: number[]): number =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * ONE), 0) / ONE;
