import { cancelOrderRoute } from '@/api/contract/walletRoutes';
import { DAY_MS, HOUR_MS } from '@/rules/dates';
import { signedIn } from '../accounts/authentication';
import type { KnownOrder } from '../state';
import { refusalAnswer } from './answers';
import { Refusal } from './refusal';
import { type Call, type Operation, on } from './service';
import type { Updated } from './stateStore';

/**
 * Orders are all that costs something or changes the player. The phone gives each a key of its own, and the services
 * keep what they have said to it. So an order has one outcome, however often it comes, and the phone can ask
 * for that when the answer was lost. The operations know nothing of it.
 */

type Order = Pick<KnownOrder, 'key' | 'path'>;

/** What is refused stays so for longer than any request is under way. */
const REFUSED_MS = HOUR_MS;
/** The last ones made at each path stay, however old: the phone may have been off since it ordered. */
const KEPT_OF_A_PATH = 50;

const find = ({ state }: Call, userId: string, { key, path }: Order): KnownOrder | undefined =>
  state.orders[userId]?.find(
    (known) => known.key === key && (!path || !known.path || known.path === path),
  );

function note({ state, now }: Call, userId: string, order: Omit<KnownOrder, 'at'>): void {
  const others = (state.orders[userId] ?? []).filter(({ key }) => key !== order.key);
  const made = others.filter(({ path, refusal }) => path === order.path && !refusal);
  const old = order.refusal ? [] : made.slice(0, 1 - KEPT_OF_A_PATH);
  // Whoever has ordered again has had the last answer.
  if (!order.refusal) for (const last of made) delete last.answer;
  const kept = others.filter((one) =>
    one.refusal ? one.at > now - REFUSED_MS : !old.includes(one),
  );
  state.orders[userId] = [...kept, { ...order, at: now }];
}

/** Carries out the order if nobody has yet, and gives the answer as JSON. */
function answerOnce(call: Call, { run, readsAnew }: Operation, userId: string, order: Order) {
  const known = find(call, userId, order);
  if (known?.refusal) throw new Refusal(...known.refusal);
  if (readsAnew) {
    const isPaid = known !== undefined && call.now - known.at <= DAY_MS;
    const answer = JSON.stringify(run({ ...call, isPaid }));
    if (!isPaid) note(call, userId, order);
    return answer;
  }
  if (known?.answer) return known.answer;
  if (known) throw new Refusal(503, 'This order was carried out before.');
  const answer = JSON.stringify(run(call));
  note(call, userId, { ...order, answer });
  return answer;
}

/** `update` runs a step with the data of the services, and stores what it has changed. */
export async function carryOutOrder(
  update: <Result>(step: (call: Call) => Result) => Promise<Updated<Result>>,
  operation: Operation,
  orderedBy: (call: Call) => string,
  order: Order,
): Promise<Updated<string>> {
  try {
    return await update((call) => answerOnce(call, operation, orderedBy(call), order));
  } catch (error) {
    // Another try of a whole history has the same key, also with another password.
    if (!(error instanceof Refusal) || operation.readsAnew) throw error;
    const { status, message, details } = error;
    // It stays refused, also if a copy of it comes when it could be carried out. Only the end of the session, for which
    // `orderedBy` throws again, says nothing of the order.
    await update((call) => {
      const userId = orderedBy(call);
      if (find(call, userId, order)) return;
      note(call, userId, { ...order, refusal: [status, message, details] });
    });
    throw error;
  }
}

const CANCELLED: KnownOrder['refusal'] = [409, 'This order was cancelled.'];

/**
 * The phone asks for this when the answer to an order was lost, and tells the user the outcome. That has to stay
 * true, so an order that hasn't come by then is refused when it does.
 */
export const cancelOrder = on(cancelOrderRoute, (call) => {
  const { userId } = signedIn(call).user;
  const { idempotencyKey: key } = call.body;
  const known = find(call, userId, { key });
  if (!known) note(call, userId, { key, refusal: CANCELLED });
  const { path, answer, refusal }: Partial<KnownOrder> = known ?? { refusal: CANCELLED };
  return {
    success: true,
    data: {
      isMade: refusal === undefined,
      answer: answer && JSON.parse(answer),
      refusal: path && refusal ? refusalAnswer(new Refusal(...refusal)) : undefined,
    },
  };
});
