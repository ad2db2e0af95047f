import { DECIMALS } from '@/config/generalConstants';

const ONE = 10 ** DECIMALS;

/**
 * Adds amounts of coin without rounding errors; a minus sign subtracts. Amounts have up to six decimals,
 * and are added as whole millionths: as floating-point numbers, 0.1 and 0.2 make 0.30000000000000004.
 */
export const exactSum = (...amounts: number[]): number =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * ONE), 0) / ONE;
