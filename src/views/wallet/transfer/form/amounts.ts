import { DECIMALS, FEES } from '@/config/generalConstants';
import { formatDecimalInput } from '@/helpers/numbers';
import { exactSum } from '@/rules/exactSum';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';

/** The highest amount that can be sent, since the fee has to be paid too. */
export const highestAmount = (balance: number): number => Math.max(exactSum(balance, -FEES), 0);

/** An amount as the form holds it: digits and a point. Nothing to send is an empty text. */
export const amountText = (amount: number): string => (amount > 0 ? String(amount) : '');

/** What the form holds after the user has typed. More than can be sent becomes the highest amount. */
export function typedAmount(typed: string, balance: number): string {
  const highest = highestAmount(balance);
  if (highest === 0) return '';
  // The field groups the digits by commas, never at the end: there the comma is a decimal one.
  const amount = formatDecimalInput(typed.replace(/,$/, '.'), DECIMALS, '.', '');
  return Number(amount) > highest ? amountText(highest) : amount;
}

export const amountForMax = ({ isMaxWhole }: TransferKind, balance: number): string =>
  amountText(highestAmount(isMaxWhole ? Math.floor(balance) : balance));

/** The balance that the form shows for after the transfer. */
export function balanceAfter(kind: TransferKind, balance: number, amount: string): number {
  const sent = Number(amount);
  if (sent === 0 && (!kind.showsFeeAhead || balance <= FEES)) return balance;
  return Math.max(exactSum(balance, -sent, -FEES), 0);
}
