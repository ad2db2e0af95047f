import { addToHistory, getLastSyncTimestamp, syncHistory } from '@/api/historySync';
import type { Keyed } from '@/api/idempotencyKey';
import { transferApi } from '@/api/transferApi';
import { WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import { logRejections, type PaymentAdapter, payOnce } from '@/views/wallet/payment/payOnce';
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
});

/** Gives the pending transfer if no answer came, and null once it is made. Rejects when it was refused. */
export function sendTransfer(
  wallet: Wallet,
  { receiver, amount, memo }: Order,
  password: string,
): Promise<Keyed<Order> | null> {
  const { kind, session, schemas } = wallet;
  const order = { receiver, amount, memo };
  return payOnce(transferAdapter(wallet), order, async ({ idempotencyKey }) => {
    const timestamp = Number(await getLastSyncTimestamp(WALLET_SYNC_KEYS[kind.index]));
    const payment = { ...order, password, timestamp, idempotencyKey };
    const { rows, yearTotal } = await transferApi[kind.name].transfer(session, payment);
    await logRejections('storing a transfer', [
      rows
        ? addToHistory(kind.index, schemas, rows)
        : syncHistory(kind.index, session.userId, session.token, schemas),
      yearTotal === undefined ? undefined : storeYearTotal(yearTotal),
    ]);
  });
}
