import type { HistoryRow } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import { WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { realmFindWhere } from '@/database/realmStore';
import { answerOf } from '@/helpers/errors';
import { getLastSyncTimestamp, syncHistory } from '@/helpers/historySync';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';

/**
 * Makes a payment once. If its answer is lost, nobody can say from here whether it was made, but the
 * history can: the phone notes the payment before it sends it, and looks for it there.
 */

/** How the phone notes one sort of payment, and finds it again. */
export interface PaymentBook<Order> {
  session: SessionFields;
  schemas: readonly (HistorySchema | undefined)[];
  /** Keeps the payment of which the phone doesn't know yet whether it was made. */
  openKey: string;
  /** The number of the asset kind that the user pays with. */
  paidWith: (order: Order) => number;
  /** Whether this row in the history of that kind is the payment. */
  isRowOf: (row: HistoryRow, order: Order) => boolean;
}

export type OpenPayment<Order> = Order & {
  /** The time of the newest row that the phone had before. */
  since: number;
  sentAt: number;
};

const refreshHistory = <Order>({ session, schemas, paidWith }: PaymentBook<Order>, order: Order) =>
  syncHistory(paidWith(order), session.userId, session.token, schemas);

/** A service that is out of order may have made the payment before it failed. */
function isUnanswered(error: unknown): boolean {
  const { status = 500 } = answerOf(error) ?? {};
  return status >= 500 || status === 408;
}

/** The payment of which the phone doesn't know whether it was made, also after a restart. */
export async function readOpenPayment<Order>({
  openKey,
}: PaymentBook<Order>): Promise<OpenPayment<Order> | null> {
  const stored = await keyValueStore.get(openKey);
  // Earlier versions of the app didn't keep when it was sent.
  return stored ? { sentAt: Date.now(), ...JSON.parse(stored) } : null;
}

export const closePayment = <Order>({ openKey }: PaymentBook<Order>): Promise<void> =>
  keyValueStore.remove(openKey);

/**
 * `send` gets the time of the newest row on this phone. Gives the payment back if no answer came, and
 * null once it is made. Rejects when it was refused, or not sent at all.
 */
export async function payOnce<Order>(
  book: PaymentBook<Order>,
  order: Order,
  send: (since: number) => Promise<void>,
): Promise<OpenPayment<Order> | null> {
  // With an up-to-date history, a newer row like this payment can only be this payment.
  await refreshHistory(book, order);
  const since = Number(await getLastSyncTimestamp(WALLET_SYNC_KEYS[book.paidWith(order)]));
  const open = { ...order, since, sentAt: Date.now() };
  await keyValueStore.set(book.openKey, JSON.stringify(open));
  try {
    await send(since);
  } catch (error) {
    if (isUnanswered(error)) return open;
    await closePayment(book);
    throw error;
  }
  await noteAll('closing a payment', [closePayment(book)]);
  return null;
}

/** For what follows a payment. It is made, even if the phone can't note all of it now. */
export async function noteAll(what: string, notes: readonly unknown[]): Promise<void> {
  for (const end of await Promise.allSettled(notes)) {
    if (end.status === 'rejected') logFailure(what, end.reason);
  }
}

/** Looks for the payment in the refreshed history. Rejects when that can't be had. */
export async function wasMade<Order>(
  book: PaymentBook<Order>,
  open: OpenPayment<Order>,
): Promise<boolean> {
  await refreshHistory(book, open);
  const newer = await realmFindWhere(book.schemas[book.paidWith(open)], {
    created: [open.since + 1, Number.MAX_SAFE_INTEGER],
  });
  if (!newer) throw new Error('The history could not be read');
  return newer.some((row) => book.isRowOf(row, open));
}
