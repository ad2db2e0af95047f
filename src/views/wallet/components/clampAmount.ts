import { DECIMALS } from '@/config/generalConstants';
import { formatNumber } from '@/helpers/numbers';

/** An amount as a form holds it: digits and a point. Nothing to send is an empty text. */
export const amountText = (amount: number): string =>
  amount > 0 ? String(formatNumber(amount, DECIMALS, '.', '')) : '';

/** What a form holds after the user has typed an amount, clamped to the maximum. */
export function clampAmount(amount: string, max: number): string {
  if (max === 0) return '';
  return Number(amount) > max ? amountText(max) : amount;
}
