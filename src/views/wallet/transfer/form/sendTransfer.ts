import { addToHistory, syncHistory } from '@/api/historySync';
import { transferApi } from '@/api/transferApi';
import { TRANSFER_ROW } from '@/config/textConstants';
import { isSameUserId } from '@/rules/userIdRules';
import {
  logRejections,
  type PaymentAdapter,
  type PendingPayment,
  payOnce,
} from '@/views/wallet/payment/payOnce';
import type { Wallet } from '@/views/wallet/transfer/useWallet';
import { storeYearTotal } from './yearlyLimit';

export interface Order {
  receiver: string;
  amount: number;
  memo: string;
}

export const transferAdapter = ({ kind, session, schemas }: Wallet): PaymentAdapter<Order> => ({
  session,
  schemas,
  pendingKey: kind.pendingTransferKey,
  paidWith: () => kind.index,
  isRowOf: ({ type, from, to, amount, memo = '' }, order) =>
    type === TRANSFER_ROW &&
    from === session.userId &&
    isSameUserId(to, order.receiver) &&
    amount === order.amount &&
    memo === order.memo,
});

/** Gives the pending transfer if no answer came, and null once it is made. Rejects when it was refused. */
export function sendTransfer(
  wallet: Wallet,
  { receiver, amount, memo }: Order,
  password: string,
  lastTry: PendingPayment<Order> | null = null,
): Promise<PendingPayment<Order> | null> {
  const { kind, session, schemas } = wallet;
  const order = { receiver, amount, memo };
  return payOnce(transferAdapter(wallet), order, lastTry, async ({ since, idempotencyKey }) => {
    const payment = { ...order, password, timestamp: since, idempotencyKey };
    const { rows, yearTotal } = await transferApi[kind.name].transfer(session, payment);
    await logRejections('storing a transfer', [
      rows
        ? addToHistory(kind.index, schemas, rows)
        : syncHistory(kind.index, session.userId, session.token, schemas),
      yearTotal === undefined ? undefined : storeYearTotal(yearTotal),
    ]);
  });
}
