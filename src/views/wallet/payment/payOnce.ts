import type { HistoryRow } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import { answerOf } from '@/api/failures';
import { getLastSyncTimestamp, syncHistory } from '@/api/historySync';
import { type Keyed, newIdempotencyKey, withKey } from '@/api/idempotencyKey';
import { WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { realmFindWhere } from '@/database/realmStore';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { serviceNow } from '@/helpers/time/serviceClock';

/**
 * Idempotent payments. The phone stores each payment as pending before it sends it. If the answer is lost,
 * it reconciles: the history shows whether the payment was made. Until that is known, it sends no other.
 */

/** What one sort of payment does in its own way: where it is stored, and how the history shows it. */
export interface PaymentAdapter<Order> {
  session: SessionFields;
  schemas: readonly (HistorySchema | undefined)[];
  /** The storage key of the pending payment. */
  pendingKey: string;
  /** The number of the asset kind that the user pays with. */
  paidWith: (order: Order) => number;
  /** Whether this row in the history of that kind is the payment. */
  isRowOf: (row: HistoryRow, order: Order) => boolean;
}

/** A payment of which the phone doesn't know yet whether it was made. */
export type PendingPayment<Order> = Keyed<Order> & {
  /** The time of the newest row that the phone had before. */
  since: number;
  sentAt: number;
};

const refreshHistory = <Order>(
  { session, schemas, paidWith }: PaymentAdapter<Order>,
  order: Order,
) => syncHistory(paidWith(order), session.userId, session.token, schemas);

/** A service that is out of order may have made the payment before it failed. */
function isUnanswered(error: unknown): boolean {
  const { status = 500 } = answerOf(error) ?? {};
  return status >= 500 || status === 408;
}

export async function readPendingPayment<Order>({
  pendingKey,
}: PaymentAdapter<Order>): Promise<PendingPayment<Order> | null> {
  const stored = await keyValueStore.get(pendingKey);
  if (!stored) return null;
  // Earlier versions of the app kept neither a key nor when it was sent.
  return { idempotencyKey: newIdempotencyKey(), sentAt: serviceNow(), ...JSON.parse(stored) };
}

export const clearPendingPayment = <Order>({ pendingKey }: PaymentAdapter<Order>): Promise<void> =>
  keyValueStore.remove(pendingKey);

/**
 * `lastTry` is the last payment of the same form, unless the phone knows that it was made. Gives the pending
 * payment if no answer came, and null once it is made. Rejects when it was refused, or not sent at all.
 */
export async function payOnce<Order extends object>(
  adapter: PaymentAdapter<Order>,
  order: Order,
  lastTry: PendingPayment<Order> | null,
  send: (payment: PendingPayment<Order>) => Promise<void>,
): Promise<PendingPayment<Order> | null> {
  // With an up-to-date history, a newer row like this payment can only be this payment.
  await refreshHistory(adapter, order);
  const since = Number(await getLastSyncTimestamp(WALLET_SYNC_KEYS[adapter.paidWith(order)]));
  const pending = { ...withKey(order, lastTry), since, sentAt: serviceNow() };
  await keyValueStore.set(adapter.pendingKey, JSON.stringify(pending));
  try {
    await send(pending);
  } catch (error) {
    if (isUnanswered(error)) return pending;
    await clearPendingPayment(adapter);
    throw error;
  }
  await logRejections('clearing a pending payment', [clearPendingPayment(adapter)]);
  return null;
}

/** For what the phone stores after a payment, which is made even if some of that fails. */
export async function logRejections(what: string, tasks: readonly unknown[]): Promise<void> {
  for (const end of await Promise.allSettled(tasks)) {
    if (end.status === 'rejected') logFailure(what, end.reason);
  }
}

/** Reconciles a pending payment with the refreshed history. Rejects when that can't be had. */
export async function isPaymentMade<Order>(
  adapter: PaymentAdapter<Order>,
  pending: PendingPayment<Order>,
): Promise<boolean> {
  await refreshHistory(adapter, pending);
  const newer = await realmFindWhere(adapter.schemas[adapter.paidWith(pending)], {
    created: [pending.since + 1, Number.MAX_SAFE_INTEGER],
  });
  if (!newer) throw new Error('The history could not be read');
  return newer.some((row) => adapter.isRowOf(row, pending));
}
