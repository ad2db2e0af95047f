import { cancelOrderRoute } from '@/api/contract/walletRoutes';
import { DAY_MS } from '@/rules/dates';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { on } from '../server/service';
import type { ServiceState } from '../state';

const isBooked = (
  { wallets, lands }: Pick<ServiceState, 'wallets' | 'lands'>,
  userId: string,
  key: string,
): boolean =>
  [wallets, lands.purses]
    .flatMap((purses) => Object.values(purses[userId] ?? {}))
    .some(({ entries }) =>
      entries.some(({ from, idempotencyKey }) => idempotencyKey === key && from === userId),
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
