import { WALLET_API_URL } from '@/config/appConfig';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { withTimeout } from '@/helpers/time/timeout';
import { i18n } from '@/locales/i18n';
import { inForeground } from '@/platform/foreground';
import { createObservableList } from '@/platform/observableList';
import { ask } from './ask';
import type { SessionFields } from './contract/session';
import { cancelOrderRoute } from './contract/walletRoutes';
import { isRefused, isSessionOver, refusalOf } from './failures';
import { RequestError } from './http';
import { newIdempotencyKey } from './idempotencyKey';
import { isOfGame, outcomeText } from './orderText';
import type { OpenOrder, Order, OrderKind, Orders, Outcome } from './orderTypes';

/**
 * Orders are all that costs something or changes the player. Each gets a key, and is stored before it is sent. If no
 * answer comes, the phone asks what has become of it until somebody can tell, also after a restart. Until then no other
 * order of its kind is sent, so that nobody pays twice.
 */

/** Returns whether the user now sees what has become of the order. If not, they are told in a sentence. */
type Listener<Kind extends OrderKind> = (order: OpenOrder<Kind>, outcome: Outcome<Kind>) => boolean;

/** After so long without an answer the phone asks for the outcome, and waits this long for that. */
const ANSWER_MS = 10_000;
const OUTCOME_MS = 5000;
const RETRY_MS = 5000;

const open = createObservableList<OpenOrder>();
const listeners: { [Kind in OrderKind]?: Listener<Kind> } = {};
let tellElsewhere: (order: OpenOrder, outcome: Outcome) => void = () => {};
let session: SessionFields | undefined;

/** One access to the stored orders follows the other. */
let lastAccess: Promise<unknown> = Promise.resolve();

function access(work: () => Promise<void>): Promise<void> {
  const done = lastAccess.then(work);
  lastAccess = done.catch((error) => logFailure('storing the orders', error));
  return done;
}

/** Puts the order in the place of the one with its key, or takes that away. */
function replace(key: string, ...order: OpenOrder[]): Promise<void> {
  const orders = [...open.all().filter((other) => other.key !== key), ...order];
  open.set(orders);
  return access(() => keyValueStore.set(STORAGE_KEYS.OPEN_ORDERS, JSON.stringify(orders)));
}

const isOpen = ({ key }: OpenOrder) => open.all().some((order) => order.key === key);

const findIn = <Kind extends OrderKind>(orders: readonly OpenOrder[], kind: Kind) =>
  orders.find((order): order is OpenOrder<Kind> => order.kind === kind);

/** The order of this kind whose outcome isn't known yet. */
export const useOpenOrder = <Kind extends OrderKind>(kind: Kind): OpenOrder<Kind> | undefined =>
  findIn(open.useAll(), kind);

/** Hears of each order of this kind, until the returned function is called. The last listener counts. */
export function listenToOrders<Kind extends OrderKind>(
  kind: Kind,
  listener: Listener<Kind>,
): () => void {
  const registered: { [Name in Kind]?: Listener<Name> } = listeners;
  registered[kind] = listener;
  return () => {
    if (registered[kind] === listener) delete registered[kind];
  };
}

function tell<Kind extends OrderKind>(order: OpenOrder<Kind>, outcome: Outcome<Kind>): void {
  if (!listeners[order.kind]?.(order, outcome)) tellElsewhere(order, outcome);
}

/** Whoever presses again asks for the outcome too. `close` waits for that, so that they aren't told twice. */
const furtherPress: { [Kind in OrderKind]?: Promise<unknown> } = {};

async function close<Kind extends OrderKind>(
  order: OpenOrder<Kind>,
  outcome: Outcome<Kind>,
): Promise<void> {
  // Whoever is in another app reads it on coming back. If the system ends this one before, the next start asks again.
  await new Promise<void>(inForeground);
  await furtherPress[order.kind];
  // The session may have ended. After the next sign-in the phone asks again.
  if (!isOpen(order)) return;
  replace(order.key).catch(() => undefined);
  tell(order, outcome);
  // Somebody answers again, so the user hears of all others now too.
  askForOrders();
}

const sleepers = new Set<() => void>();

const sleep = (ms: number) =>
  new Promise<void>((resolve) => {
    const wake = () => {
      clearTimeout(timer);
      sleepers.delete(wake);
      resolve();
    };
    const timer = setTimeout(wake, ms);
    sleepers.add(wake);
  });

/** Asks what has become of the open orders without waiting for the next try. */
export function askForOrders(): void {
  for (const wake of sleepers) wake();
}

/** Rejects if the services don't answer. `error` is what they have said so far. */
async function outcomeOf<Kind extends OrderKind>(
  { key }: OpenOrder<Kind>,
  by: SessionFields,
  patience: number,
  error?: unknown,
): Promise<Outcome<Kind>> {
  const asked = ask(WALLET_API_URL, cancelOrderRoute, { ...by, idempotencyKey: key });
  const { isMade, answer, refusal } = (await withTimeout(asked, patience)).data;
  // The services have kept it as they gave it to the order itself.
  if (isMade) return { isMade, answer: answer as Orders[Kind]['answer'] | undefined };
  return {
    isMade,
    error: refusal ? new RequestError('The services have refused', refusal) : error,
  };
}

/** Asks until somebody can tell, or the session ends. */
async function findOut<Kind extends OrderKind>(
  placed: OpenOrder<Kind>,
  error?: unknown,
): Promise<void> {
  const by = session;
  let order = placed;
  for (let failures = 1; by && by === session && isOpen(order); failures += 1) {
    try {
      // On a very slow line the answer needs more time.
      close(order, await outcomeOf(order, by, OUTCOME_MS * failures, error));
      return;
    } catch (failure) {
      // The user may have signed out meanwhile.
      if (by !== session || !isOpen(order)) return;
      const hasEnded = isSessionOver(failure);
      if (failures === 1 || hasEnded) {
        order = { ...order, isUnanswered: true };
        replace(order.key, order).catch(() => undefined);
        tell(order, hasEnded ? { error: failure } : {});
      }
      if (hasEnded) return;
    }
    await sleep(RETRY_MS);
  }
}

async function carryOut<Kind extends OrderKind>(
  order: OpenOrder<Kind>,
  send: (key: string) => Promise<Orders[Kind]['answer']>,
): Promise<void> {
  try {
    const answer = await withTimeout(send(order.key), ANSWER_MS);
    close(order, { isMade: true, answer });
  } catch (error) {
    // The end of a session says nothing of an earlier try, which the phone's system may have made by itself.
    if (isRefused(error) && !isSessionOver(error)) close(order, { isMade: false, error });
    else findOut(order, refusalOf(error) ? error : undefined);
  }
}

const refuse = (message: string) =>
  new RequestError('The order is not sent', { status: 409, data: { success: false, message } });

/**
 * Finds out what has become of the last order before another of its kind is sent. Gives the answer if it was made.
 * Rejects while nobody can tell.
 */
async function settle<Kind extends OrderKind>(
  last: OpenOrder<Kind>,
): Promise<Orders[Kind]['answer'] | undefined> {
  if (!last.isUnanswered || !session) throw refuse(i18n.t('processing'));
  const outcome = await outcomeOf(last, session, OUTCOME_MS);
  // The game shows the answer. The page of any other order may have been left meanwhile.
  if (outcome.isMade && isOpen(last) && !isOfGame(last)) tell(last, outcome);
  await replace(last.key);
  if (outcome.isMade && !outcome.answer) throw refuse(outcomeText(last, outcome));
  return outcome.answer;
}

/**
 * Sends an order that the user has confirmed. Whoever listens hears what becomes of it. If the last one was made, its
 * answer comes back and nothing is sent: whoever presses again may want it once. Rejects if the order can't be
 * stored, or if the last one may have been made.
 */
export async function placeOrder<Kind extends OrderKind>(
  order: Order<Kind>,
  send: (key: string) => Promise<Orders[Kind]['answer']>,
): Promise<Orders[Kind]['answer'] | undefined> {
  // After a start the phone may still be reading what was open.
  await lastAccess;
  for (let last = findIn(open.all(), order.kind); last; last = findIn(open.all(), order.kind)) {
    const settled = settle(last);
    furtherPress[order.kind] = settled.catch(() => undefined);
    const answer = await settled;
    if (answer) return answer;
  }
  const placed = { ...order, key: newIdempotencyKey(), isUnanswered: false };
  await replace(placed.key, placed).catch(() => {
    open.set(open.all().filter(({ key }) => key !== placed.key));
    throw refuse(i18n.t('orders.noRoom'));
  });
  carryOut(placed, send);
  return undefined;
}

/**
 * Call this when a user is signed in: the phone then asks for what was open. `tell` says what has become of an order
 * to a user who is on another page. The returned function ends it with the session.
 */
export function startOrders(by: SessionFields, tell: typeof tellElsewhere): () => void {
  session = by;
  tellElsewhere = tell;
  access(async () => {
    const text = await keyValueStore.get(STORAGE_KEYS.OPEN_ORDERS);
    if (session !== by) return;
    const stored: OpenOrder[] = JSON.parse(text ?? '[]');
    open.set(stored.map((order) => ({ ...order, isUnanswered: true })));
    for (const order of open.all()) findOut(order);
  }).catch(() => undefined);
  return () => {
    session = undefined;
    open.set([]);
    askForOrders();
  };
}
