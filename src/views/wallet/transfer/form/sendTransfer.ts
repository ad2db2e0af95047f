/*
 * Sends a transfer as an order that the phone remembers, and stores the answer in the coin's
 * history and the yearly total. sendTransfer brings the history up to date before it places the
 * order; storeTransfer takes the rows of the answer, or syncs again if there are none.
 */
import { addToHistory, getLastSyncTimestamp, syncHistory } from '@/api/historySync';
import { placeOrder } from '@/api/orders';
import type { Orders, Transfer } from '@/api/orderTypes';
import { transferApi } from '@/api/transferApi';
import { DECIMALS } from '@/config/generalConstants';
import { WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import { logRejections } from '@/helpers/logFailure';
import { formatNumber } from '@/helpers/numbers';
import type { Wallet } from '@/views/wallet/transfer/useWallet';
import { storeYearTotal } from './yearlyLimit';

/** Rejects if nothing was sent, for example because there is no connection. */
export async function sendTransfer(
  { kind, session, schemas }: Wallet,
  { receiver, amount, memo }: Transfer,
  password: string,
): Promise<void> {
  // Holds no password, since placeOrder gets these details to keep; the password joins them only
  // in the request.
  const details = { receiver, amount, memo };
  // Has to come before the timestamp is read, since it moves the last sync on. If it fails, no
  // order is placed.
  await syncHistory(kind.index, session.userId, session.token, schemas);
  const timestamp = Number(await getLastSyncTimestamp(WALLET_SYNC_KEYS[kind.index]));
  const what = `${formatNumber(amount, DECIMALS)} ${kind.name} → ${receiver}`;
  await placeOrder({ kind: kind.name, what, details }, (key) =>
    transferApi[kind.name].transfer(session, { ...details, password, timestamp }, key),
  );
}

/** Stores what the services have answered to a transfer, which is made even if some of that fails. */
export async function storeTransfer(
  { kind, session, schemas }: Wallet,
  answer: Orders[typeof kind.name]['answer'] = { success: true },
): Promise<void> {
  const data = 'data' in answer ? answer.data : undefined;
  // The rows are either data itself or data.rows. The yearly total is stored only if there is a
  // first row to go with it.
  const rows = data && 'rows' in data ? data.rows : data;
  await logRejections('storing a transfer', [
    rows
      ? addToHistory(kind.index, schemas, rows)
      : syncHistory(kind.index, session.userId, session.token, schemas),
    'yearTotal' in answer && rows?.[0] && storeYearTotal(answer.yearTotal, rows[0]),
  ]);
}
