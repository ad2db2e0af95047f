import type { SessionFields } from '@/api/contract/session';
import { answerOf } from '@/api/failures';
import { syncHistory } from '@/api/historySync';
import { type Keyed, newIdempotencyKey } from '@/api/idempotencyKey';
import type { HistorySchema } from '@/database/history';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';

/**
 * Idempotent payments. The phone stores each payment as pending before it sends it. If the answer is lost,
 * `usePendingPayment` finds out whether the payment was made. Until that is known, it sends no other.
 */

/** What one sort of payment does in its own way. */
export interface PaymentAdapter<Order> {
  session: SessionFields;
  schemas: readonly (HistorySchema | undefined)[];
  /** The storage key of the pending payment. */
  pendingKey: string;
  /** The number of the asset kind that the user pays with. */
  paidWith: (order: Order) => number;
}

/** A service that is out of order may have made the payment before it failed. */
function isUnanswered(error: unknown): boolean {
  const { status = 500 } = answerOf(error) ?? {};
  return status >= 500 || status === 408;
}

export async function readPendingPayment<Order>({
  pendingKey,
}: PaymentAdapter<Order>): Promise<Keyed<Order> | null> {
  const payment: Keyed<Order> | null = JSON.parse((await keyValueStore.get(pendingKey)) ?? 'null');
  // One that an early version of the app has left has no key. Only the history tells what has become of it.
  return payment?.idempotencyKey ? payment : null;
}

/** On a slow line the answer may come when another payment is already pending, and that one stays. */
export async function clearPendingPayment<Order>(
  adapter: PaymentAdapter<Order>,
  { idempotencyKey }: Keyed<Order>,
): Promise<void> {
  const pending = await readPendingPayment(adapter);
  if (pending?.idempotencyKey === idempotencyKey) await keyValueStore.remove(adapter.pendingKey);
}

/**
 * Gives the pending payment if no answer came, and null once it is made. Rejects when it was refused, or not sent
 * at all.
 */
export async function payOnce<Order extends object>(
  adapter: PaymentAdapter<Order>,
  order: Order,
  send: (payment: Keyed<Order>) => Promise<void>,
): Promise<Keyed<Order> | null> {
  const { session, schemas, paidWith, pendingKey } = adapter;
  // Without a connection this fails, and the user knows at once that nothing was sent.
  await syncHistory(paidWith(order), session.userId, session.token, schemas);
  const payment = { ...order, idempotencyKey: newIdempotencyKey() };
  await keyValueStore.set(pendingKey, JSON.stringify(payment));
  try {
    await send(payment);
  } catch (error) {
    if (isUnanswered(error)) return payment;
    await clearPendingPayment(adapter, payment);
    throw error;
  }
  await logRejections('clearing a pending payment', [clearPendingPayment(adapter, payment)]);
  return null;
}

/** For what the phone stores after a payment, which is made even if some of that fails. */
export async function logRejections(what: string, tasks: readonly unknown[]): Promise<void> {
  for (const end of await Promise.allSettled(tasks)) {
    if (end.status === 'rejected') logFailure(what, end.reason);
  }
}
