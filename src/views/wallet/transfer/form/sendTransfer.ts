import { transferApi } from '@/api/transferApi';
import { TRANSFER_ROW } from '@/config/textConstants';
import { addToHistory, syncHistory } from '@/helpers/historySync';
import {
  noteAll,
  type OpenPayment,
  type PaymentBook,
  payOnce,
} from '@/views/wallet/payment/payOnce';
import type { Wallet } from '@/views/wallet/transfer/useWallet';
import { noteYearTotal } from './yearlyLimit';

export interface Order {
  receiver: string;
  amount: number;
  memo: string;
}

export const transferBook = ({ kind, session, schemas }: Wallet): PaymentBook<Order> => ({
  session,
  schemas,
  openKey: kind.openTransferKey,
  paidWith: () => kind.index,
  isRowOf: ({ type, from, to, amount, memo = '' }, order) =>
    type === TRANSFER_ROW &&
    from === session.userId &&
    to.toLowerCase() === order.receiver.toLowerCase() &&
    amount === order.amount &&
    memo === order.memo,
});

/** Gives the transfer back if no answer came, and null once it is made. Rejects when it was refused. */
export function sendTransfer(
  wallet: Wallet,
  { receiver, amount, memo }: Order,
  password: string,
): Promise<OpenPayment<Order> | null> {
  const { kind, session, schemas } = wallet;
  const order = { receiver, amount, memo };
  return payOnce(transferBook(wallet), order, async (timestamp) => {
    const payment = { ...order, password, timestamp };
    const { rows, yearTotal } = await transferApi[kind.name].transfer(session, payment);
    await noteAll('noting a transfer', [
      rows
        ? addToHistory(kind.index, schemas, rows)
        : syncHistory(kind.index, session.userId, session.token, schemas),
      yearTotal === undefined ? undefined : noteYearTotal(yearTotal),
    ]);
  });
}
