import { cancelOrderRoute } from '@/api/contract/walletRoutes';
import { DAY_MS } from '@/rules/dates';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { type Operation, on } from '../server/service';
import type { ServiceState } from '../state';
import { entryOfOrder, PURSE_KINDS } from './ledger';

/** Notes an order by its key, and forgets those of more than a day ago: no request is under way for so long. */
function note(orders: Record<string, number>, idempotencyKey: string, now: number): void {
  for (const [key, at] of Object.entries(orders)) {
    if (at < now - DAY_MS) delete orders[key];
  }
  orders[idempotencyKey] ??= now;
}

/**
 * For the requests of the game that cost something or change the player. Most of them book nothing in a purse, so
 * the key of each that is carried out is stored by itself.
 */
export const asGameOrder = (operation: Operation): Operation => ({
  ...operation,
  run(call) {
    const { idempotencyKey, state, now } = call;
    // A duplicate that came too late for the first answer. After this one, the phone asks what has become of the order.
    if (idempotencyKey && Object.hasOwn(state.gameOrders, idempotencyKey)) {
      throw new Refusal(503, 'This request was carried out before.');
    }
    const answer = operation.run(call);
    if (idempotencyKey) note(state.gameOrders, idempotencyKey, now);
    return answer;
  },
});

/** Whether the order was carried out. Coupons and lbKova are in purses of the land service. */
const isCarriedOut = (
  { wallets, lands, gameOrders }: Pick<ServiceState, 'wallets' | 'lands' | 'gameOrders'>,
  userId: string,
  idempotencyKey: string,
): boolean =>
  Object.hasOwn(gameOrders, idempotencyKey) ||
  [wallets, lands.purses].some((purses) =>
    PURSE_KINDS.some((kind) => entryOfOrder(purses, { userId, kind, idempotencyKey })),
  );

/**
 * The phone asks for this when the answer to an order was lost, and tells the user the outcome. That has to stay
 * true, so an order that hasn't arrived by then is refused when it does.
 */
export const cancelOrder = on(cancelOrderRoute, (call) => {
  const { state, now } = call;
  const { idempotencyKey } = call.body;
  const isMade = isCarriedOut(state, signedIn(call).user.userId, idempotencyKey);
  if (!isMade) note(state.cancelledOrders, idempotencyKey, now);
  return { success: true, data: { isMade } };
});

export function checkNotCancelled(
  { cancelledOrders }: Pick<ServiceState, 'cancelledOrders'>,
  idempotencyKey: string | undefined,
): void {
  if (idempotencyKey !== undefined && Object.hasOwn(cancelledOrders, idempotencyKey)) {
    throw new Refusal(409, 'This order was cancelled.');
  }
}
