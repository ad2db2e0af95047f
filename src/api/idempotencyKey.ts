import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import { IDEMPOTENCY_KEY } from './contract/route';

/** By this key the services recognise a request that comes again, or another try of the same order. */
export const newIdempotencyKey = (): string => bytesToHex(randomBytes(16));

/** Without a key, `http.ts` gives the request one of its own. */
export const keyHeader = (idempotencyKey?: string): Record<string, string> =>
  idempotencyKey ? { [IDEMPOTENCY_KEY]: idempotencyKey } : {};

export type Keyed<Order> = Order & { idempotencyKey: string };

/**
 * Gives an order that the user has confirmed its key: that of the last try if nothing has changed since, so that
 * the services carry out only one of the two. Without a last try, it is a new order, even if an equal one was made.
 */
export function withKey<Order extends object>(
  order: Order,
  lastTry: Keyed<Order> | null,
): Keyed<Order> {
  const isUnchanged = (last: Keyed<Order>) =>
    JSON.stringify({ ...last, ...order }) === JSON.stringify(last);
  const idempotencyKey =
    lastTry && isUnchanged(lastTry) ? lastTry.idempotencyKey : newIdempotencyKey();
  return { ...order, idempotencyKey };
}
