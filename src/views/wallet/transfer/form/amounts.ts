import { exactSum } from '@/rules/exactSum';
import { transferFee } from '@/rules/fees';
import { amountText, clampAmount } from '@/views/wallet/components/clampAmount';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';

/** The highest amount that can be sent, since the fee has to be paid too. */
export const maxAmount = (balance: number): number =>
  Math.max(exactSum(balance, -transferFee()), 0);

/** More than can be sent becomes the highest amount. */
export const clampToBalance = (amount: string, balance: number): string =>
  clampAmount(amount, maxAmount(balance));

export const amountForMax = ({ isMaxWhole }: TransferKind, balance: number): string =>
  amountText(maxAmount(isMaxWhole ? Math.floor(balance) : balance));

/** The balance that the form shows for after the transfer. */
export function balanceAfter(kind: TransferKind, balance: number, amount: string): number {
  const sent = Number(amount);
  if (sent === 0 && (!kind.showsFeeAhead || balance <= transferFee())) return balance;
  return Math.max(exactSum(balance, -sent, -transferFee()), 0);
}
