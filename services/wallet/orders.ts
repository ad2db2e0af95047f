import { cancelOrderRoute } from '@/api/contract/walletRoutes';
import { DAY_MS } from '@/rules/dates';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { on } from '../server/service';
import type { ServiceState } from '../state';
import { entryOfOrder, PURSE_KINDS } from './ledger';

/** Whether the order has taken anything from the user. Coupons and lbKova are in purses of the land service. */
const isBooked = (
  { wallets, lands }: Pick<ServiceState, 'wallets' | 'lands'>,
  userId: string,
  idempotencyKey: string,
): boolean =>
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
  const isMade = isBooked(state, signedIn(call).user.userId, idempotencyKey);
  if (!isMade) {
    const { cancelledOrders } = state;
    for (const [key, at] of Object.entries(cancelledOrders)) {
      // No request is under way for so long.
      if (at < now - DAY_MS) delete cancelledOrders[key];
    }
    cancelledOrders[idempotencyKey] ??= now;
  }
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
