import { cancelOrderRoute } from '@/api/contract/walletRoutes';
import { DAY_MS, HOUR_MS } from '@/rules/dates';
import { signedIn } from '../accounts/authentication';
import { gameSession } from '../game/gameSession';
import type { KnownOrder, ServiceState } from '../state';
import { refusalAnswer } from './answers';
import type { Job } from './job';
import { Refusal } from './refusal';
import { type Call, type Operation, on } from './service';
import type { Updated } from './stateStore';

/**
 * Orders are all that costs something or changes the player. The phone gives each a key of its own, and the services
 * keep what they have said to it. So an order has one outcome, however often it comes, and the phone can ask
 * for that when the answer was lost. The operations know nothing of it.
 */

type Order = Pick<KnownOrder, 'key' | 'path'>;

/** The app's keys are half as long. */
const KEY_LENGTH = 64;
export const shortKey = (key: string): string => key.slice(0, KEY_LENGTH);

/** What is refused stays so for longer than any request is under way. */
const REFUSED_MS = HOUR_MS;
/** The last ones made at each path stay, however old: the phone may have been off since it ordered. */
const KEPT_OF_A_PATH = 50;

const find = ({ state }: Call, userId: string, { key, path }: Order): KnownOrder | undefined =>
  state.orders[userId]?.find(
    (known) => known.key === key && (!path || !known.path || known.path === path),
  );

function note(call: Call, userId: string, order: Omit<KnownOrder, 'at'>): void {
  const { state, now } = call;
  const former = find(call, userId, order);
  const others = (state.orders[userId] ?? []).filter((one) => one !== former);
  const made = others.filter(
    ({ path, refusal }) => !order.refusal && !refusal && path === order.path,
  );
  // Whoever has ordered again has had the last answer.
  for (const last of made) delete last.answer;
  const old = made.slice(0, 1 - KEPT_OF_A_PATH);
  state.orders[userId] = [...others.filter((one) => !old.includes(one)), { ...order, at: now }];
}

/** Orders that were refused are forgotten once no copy of them can come. */
export const refusedOrderJobs = ({ orders }: Pick<ServiceState, 'orders'>): Job[] =>
  Object.entries(orders).flatMap(([userId, own]) => {
    const first = own.find(({ refusal }) => refusal);
    if (!first) return [];
    return {
      name: `end of the refused orders of ${userId}`,
      due: first.at + REFUSED_MS,
      run(state, now) {
        state.orders[userId] = own.filter(({ refusal, at }) => !refusal || at + REFUSED_MS > now);
      },
    };
  });

/** Whose order it is. Each service has its own names for the user and for what proves the session. */
function ordererOf({ state, body }: Call): string {
  const read = (...names: string[]) =>
    names.map((name) => body[name]).find((value) => typeof value === 'string');
  const userId = read('userId', 'sender', 'senderId', 'mainnetId') ?? '';
  const token = read('token', 'userToken', 'senderToken');
  return gameSession({ state, body: { userId, token, gameToken: read('gameToken') } }).userId;
}

/** Says again what the services have said to an order. */
function repeated({ answer, refusal }: KnownOrder): string {
  if (refusal) throw new Refusal(...refusal);
  if (!answer) throw new Refusal(503, 'This order was carried out before.');
  return answer;
}

/** Carries out the order if nobody has yet, and gives the answer as JSON. */
function answerOnce(call: Call, { run, readsAnew }: Operation, order: Order): string {
  const userId = ordererOf(call);
  const known = find(call, userId, order);
  if (readsAnew && !known?.refusal) {
    const isPaid = known !== undefined && call.now - known.at <= DAY_MS;
    const answer = JSON.stringify(run({ ...call, isPaid }));
    if (!isPaid) note(call, userId, order);
    return answer;
  }
  if (known) return repeated(known);
  const said = run(call);
  if (said instanceof Refusal) throw said;
  const answer = JSON.stringify(said);
  note(call, userId, { ...order, answer });
  return answer;
}

/** `update` runs a step with the data of the services, and stores what it has changed. */
export async function carryOutOrder(
  update: <Result>(step: (call: Call) => Result) => Promise<Updated<Result>>,
  operation: Operation,
  order: Order,
): Promise<Updated<string | Refusal>> {
  try {
    return await update((call) => answerOnce(call, operation, order));
  } catch (error) {
    // Another try of a whole history has the same key, also with another password.
    if (!(error instanceof Refusal) || operation.readsAnew) throw error;
    const { status, message, details } = error;
    // It stays refused, also if a copy of it comes when it could be carried out. Only the end of the session, for which
    // `ordererOf` throws again, says nothing of the order.
    return update((call) => {
      const userId = ordererOf(call);
      const known = find(call, userId, order);
      if (known) return repeated(known);
      note(call, userId, { ...order, refusal: [status, message, details] });
      return error;
    });
  }
}

const CANCELLED: KnownOrder['refusal'] = [409, 'This order was cancelled.'];

/**
 * The phone asks for this when the answer to an order was lost, and tells the user the outcome. That has to stay
 * true, so an order that hasn't come by then is refused when it does.
 */
export const cancelOrder = on(cancelOrderRoute, (call) => {
  const { userId } = signedIn(call).user;
  const key = shortKey(call.body.idempotencyKey);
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
