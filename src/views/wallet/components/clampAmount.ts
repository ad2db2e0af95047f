import { DECIMALS } from '@/config/generalConstants';
import { formatDecimalInput } from '@/helpers/numbers';

/** An amount as a form holds it: digits and a point. Nothing to send is an empty text. */
export const amountText = (amount: number): string => (amount > 0 ? String(amount) : '');

/** What a form holds after the user has typed, clamped to the maximum. */
export function clampAmount(typed: string, max: number): string {
  if (max === 0) return '';
  // The field groups the digits by commas, never at the end: there the comma is a decimal one.
  const amount = formatDecimalInput(typed.replace(/,$/, '.'), DECIMALS, '.', '');
  return Number(amount) > max ? amountText(max) : amount;
}
