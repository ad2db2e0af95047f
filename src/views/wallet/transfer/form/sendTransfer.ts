import { transferApi } from '@/api/transferApi';
import { TRANSFER_ROW } from '@/config/textConstants';
import { WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import { realmFindWhere } from '@/database/realmStore';
import { answerOf } from '@/helpers/errors';
import { addToHistory, getLastSyncTimestamp, syncHistory } from '@/helpers/historySync';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';
import type { Wallet } from '@/views/wallet/transfer/useWallet';
import { noteYearTotal } from './yearlyLimit';

/**
 * Sends a transfer, once. If its answer is lost, nobody can say from here whether the transfer was
 * made, but the history can: the phone notes the transfer before it sends it, and looks for it there.
 */

export interface Order {
  receiver: string;
  amount: number;
  memo: string;
}

export interface OpenTransfer extends Order {
  /** The time of the newest row that the phone had before. */
  since: number;
}

const refreshHistory = ({ kind, session, schemas }: Wallet) =>
  syncHistory(kind.index, session.userId, session.token, schemas);

/** A service that is out of order may have made the transfer before it failed. */
function isUnanswered(error: unknown): boolean {
  const { status = 500 } = answerOf(error) ?? {};
  return status >= 500 || status === 408;
}

/** The transfer of which the phone doesn't know whether it was made, also after a restart. */
export async function readOpenTransfer({ kind }: Wallet): Promise<OpenTransfer | null> {
  const stored = await keyValueStore.get(kind.openTransferKey);
  return stored ? JSON.parse(stored) : null;
}

export const closeTransfer = ({ kind }: Wallet): Promise<void> =>
  keyValueStore.remove(kind.openTransferKey);

/**
 * Gives the transfer back if no answer came, and null once it is made. Rejects when it was refused,
 * or not sent at all.
 */
export async function sendTransfer(
  wallet: Wallet,
  { receiver, amount, memo }: Order,
  password: string,
): Promise<OpenTransfer | null> {
  const { kind, session, schemas } = wallet;
  // With an up-to-date history, a newer row like this transfer can only be this transfer.
  await refreshHistory(wallet);
  const since = Number(await getLastSyncTimestamp(WALLET_SYNC_KEYS[kind.index]));
  const open: OpenTransfer = { receiver, amount, memo, since };
  await keyValueStore.set(kind.openTransferKey, JSON.stringify(open));

  try {
    const payment = { receiver, amount, memo, password, timestamp: since };
    const { rows, yearTotal } = await transferApi[kind.name].transfer(session, payment);
    // The transfer is made, even if the phone can't note all of it now. The next refresh will.
    const noted = [
      rows ? addToHistory(kind.index, schemas, rows) : refreshHistory(wallet),
      yearTotal === undefined ? undefined : noteYearTotal(yearTotal),
      closeTransfer(wallet),
    ];
    for (const end of await Promise.allSettled(noted)) {
      if (end.status === 'rejected') logFailure('noting a transfer', end.reason);
    }
    return null;
  } catch (error) {
    if (isUnanswered(error)) return open;
    await closeTransfer(wallet);
    throw error;
  }
}

/** Looks for the transfer in the refreshed history. Rejects when that can't be had. */
export async function wasMade(wallet: Wallet, open: OpenTransfer): Promise<boolean> {
  const { kind, session, schemas } = wallet;
  await refreshHistory(wallet);
  const newer = await realmFindWhere(schemas[kind.index], {
    created: [open.since + 1, Number.MAX_SAFE_INTEGER],
  });
  if (!newer) throw new Error('The history could not be read');
  return newer.some(
    ({ type, from, to, amount, memo = '' }) =>
      type === TRANSFER_ROW &&
      from === session.userId &&
      to.toLowerCase() === open.receiver.toLowerCase() &&
      amount === open.amount &&
      memo === open.memo,
  );
}
