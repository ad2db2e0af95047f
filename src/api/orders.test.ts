import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { failureText, refusalOf } from './failures';
import { RequestError } from './http';
import { askForOrders, listenToOrders, placeOrder, startOrders } from './orders';
import type { Outcome } from './orderTypes';

const session = { userId: 'anna1', token: 'pass' };
const order = {
  kind: 'cKova',
  what: '5ϟ → ben22',
  details: { receiver: 'ben22', amount: 5, memo: 'Tea' },
} as const;
const MADE = { success: true };

const refusal = (status: number, message: string) => ({
  status,
  data: { success: false as const, message },
});
const refused = (status: number, message: string) =>
  new RequestError('Refused', refusal(status, message));
const foreign = new RequestError('', { ...refusal(403, ''), isForeign: true });
const noAnswer = new RequestError('No answer');
const ended = refused(401, 'Your session has ended.');

/** The services, when the phone asks what has become of an order. */
const question = jest.spyOn(globalThis, 'fetch');
const tell = (data: object) =>
  question.mockImplementation(async () => Response.json({ success: true, data }));
const tellNothing = () => question.mockRejectedValue(new TypeError('No connection'));

const send = jest.fn<Promise<typeof MADE>, [key: string]>();
/** What the page of the order hears, and users on another page. */
const page = jest.fn<boolean, [object, Outcome]>();
const elsewhere = jest.fn<void, [object, Outcome]>();
const heard = (listener: jest.Mock<unknown, [object, Outcome]>) =>
  listener.mock.calls.map(([, { isMade, error }]) => [isMade, error ? failureText(error) : '']);

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(1000 * seconds);
const stored = async (): Promise<object[]> =>
  JSON.parse((await keyValueStore.get(STORAGE_KEYS.OPEN_ORDERS)) ?? '[]');

let stop = () => {};
let leave = () => {};
const start = () => {
  stop = startOrders({ ...session }, elsewhere);
};
const openPage = () => {
  // The former page closes only once the new one is open.
  const closeFormer = listenToOrders('cKova', () => true);
  leave = listenToOrders('cKova', page);
  closeFormer();
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  await keyValueStore.remove(STORAGE_KEYS.OPEN_ORDERS);
  for (const mock of [question, send, page, elsewhere]) mock.mockReset();
  page.mockReturnValue(true);
  tellNothing();
  start();
  openPage();
});
afterEach(() => {
  leave();
  stop();
});

test('an order is on the phone before it leaves, and until its answer', async () => {
  let noted: object[] = [];
  send.mockImplementation(async () => {
    noted = await stored();
    return MADE;
  });
  await placeOrder(order, send);
  await pass(1);
  expect(noted).toMatchObject([{ ...order, key: send.mock.lastCall?.[0] }]);
  expect(page).toHaveBeenCalledWith(expect.objectContaining(order), { isMade: true, answer: MADE });
  expect(await stored()).toEqual([]);
  expect(question).not.toHaveBeenCalled();
});

test('an order that the phone can’t store is not sent, and the next one is', async () => {
  jest.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('The disk is full'));
  await expect(placeOrder(order, send).catch(failureText)).resolves.toMatch('storage may be full');
  expect(send).not.toHaveBeenCalled();
  send.mockResolvedValue(MADE);
  await placeOrder(order, send);
  expect(send).toHaveBeenCalledTimes(1);
});

const lost = () => Promise.reject(noAnswer);
const TOO_LOW = 'Your balance is too low.';

test.each<[string, () => Promise<typeof MADE>, told: object, isMade: boolean, reason: string]>([
  ['its answer is lost', lost, { isMade: true, answer: MADE }, true, ''],
  ['it never arrives', lost, { isMade: false }, false, ''],
  ['a refusal is lost', lost, { isMade: false, refusal: refusal(409, TOO_LOW) }, false, TOO_LOW],
  ['it is not answered in time', () => new Promise(() => {}), { isMade: true }, true, ''],
  ['a router refuses it', () => Promise.reject(foreign), { isMade: true }, true, ''],
  [
    'the services fail',
    () => Promise.reject(refused(503, 'Down.')),
    { isMade: false },
    false,
    'Down.',
  ],
  [
    'the session had ended at a second try',
    () => Promise.reject(ended),
    { isMade: true },
    true,
    '',
  ],
])('when %s, the page hears what the services tell of it', async (_, answer, told, ...outcome) => {
  tell(told);
  send.mockImplementation(answer);
  await placeOrder(order, send);
  await pass(16);
  expect(heard(page)).toEqual([outcome]);
  expect(question).toHaveBeenCalledTimes(1);
  expect(await stored()).toEqual([]);
});

test('what the services refuse is final, and nobody asks', async () => {
  send.mockRejectedValue(refused(409, TOO_LOW));
  await placeOrder(order, send);
  await pass(16);
  expect(heard(page)).toEqual([[false, TOO_LOW]]);
  expect(question).not.toHaveBeenCalled();
});

test('while nobody can tell, no other order of this kind is sent, and the outcome follows', async () => {
  send.mockRejectedValueOnce(noAnswer).mockResolvedValue(MADE);
  await placeOrder(order, send);
  await pass(60);
  expect(heard(page)).toEqual([[undefined, '']]);
  await expect(placeOrder(order, send)).rejects.toThrow('No answer');
  await placeOrder({ kind: 'hideItem', what: 'Hat', details: undefined }, async () => ({
    ...MADE,
    data: { items: [] },
  }));
  expect(send).toHaveBeenCalledTimes(1);

  tell({ isMade: false });
  await pass(6);
  expect(heard(page).slice(1)).toEqual([[false, '']]);
  await placeOrder(order, send);
  await pass(0);
  expect(heard(page).at(-1)).toEqual([true, '']);
  const [first, second] = send.mock.calls;
  expect(second).not.toEqual(first);
});

test('whoever presses again first hears that the last order was made, and then sends another', async () => {
  send.mockRejectedValueOnce(noAnswer).mockResolvedValue(MADE);
  await placeOrder(order, send);
  await pass(1);
  tell({ isMade: true });
  await expect(placeOrder(order, send).catch(failureText)).resolves.toMatch(
    /completed\n.5ϟ → ben22/,
  );
  await pass(60);
  expect(heard(page)).toEqual([
    [undefined, ''],
    [true, ''],
  ]);
  expect(send).toHaveBeenCalledTimes(1);
  await placeOrder(order, send);
  expect(send).toHaveBeenCalledTimes(2);
});

test('whoever presses again and leaves the page hears elsewhere that the last order was made', async () => {
  send.mockRejectedValueOnce(noAnswer);
  await placeOrder(order, send);
  await pass(1);
  leave();
  tell({ isMade: true, answer: MADE });
  expect(await placeOrder(order, send)).toEqual(MADE);
  await pass(60);
  expect(heard(elsewhere)).toEqual([[true, '']]);
});

test.each([
  ['was not made, one is sent', false, ['fulfilled', 'rejected'], []],
  [
    'was made, none is sent, and the page hears of it once',
    true,
    ['rejected', 'rejected'],
    [[true, '']],
  ],
])('of two presses at once, after an order that %s', async (_, isMade, ends, news) => {
  send.mockRejectedValueOnce(noAnswer).mockReturnValue(new Promise(() => {}));
  await placeOrder(order, send);
  await pass(1);
  tell({ isMade });
  const presses = await Promise.allSettled([placeOrder(order, send), placeOrder(order, send)]);
  expect(presses.map(({ status }) => status).sort()).toEqual(ends);
  expect(send).toHaveBeenCalledTimes(isMade ? 1 : 2);
  expect(heard(page)).toEqual([[undefined, ''], ...news]);
});

test('a press while the last order is still under way says so', async () => {
  send.mockReturnValue(new Promise(() => {}));
  await placeOrder(order, send);
  await expect(placeOrder(order, send).catch(refusalOf)).resolves.toMatch(/^Processing/);
});

test('whoever opens the page of an order without an answer has it asked for at once', async () => {
  send.mockRejectedValue(noAnswer);
  await placeOrder(order, send);
  await pass(1);
  tell({ isMade: true });
  askForOrders();
  await pass(0);
  expect(heard(page).at(-1)).toEqual([true, '']);
});

test('two orders at once are both on the phone, however slowly it writes', async () => {
  const write = keyValueStore.set;
  jest.spyOn(keyValueStore, 'set').mockImplementationOnce(async (...entry) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await write(...entry);
  });
  const pending = () => new Promise<never>(() => {});
  const placed = [placeOrder(order, pending), placeOrder({ ...order, kind: 'Dorvik' }, pending)];
  await pass(2);
  await Promise.all(placed);
  expect(await stored()).toHaveLength(2);
});

test.each([true, false])(
  'after a new start the user hears on any page whether the order was made: %s',
  async (isMade) => {
    send.mockReturnValue(new Promise(() => {}));
    await placeOrder(order, send);
    leave();
    stop();
    tell({ isMade });
    start();
    await pass(1);
    expect(elsewhere.mock.calls).toEqual([
      // The page then doesn't take the balances in the answer for those of now.
      [
        expect.objectContaining({ ...order, isUnanswered: true }),
        expect.objectContaining({ isMade }),
      ],
    ]);
    expect(await stored()).toEqual([]);
  },
);

test('a page that nobody sees leaves the telling to others', async () => {
  page.mockReturnValue(false);
  send.mockResolvedValue(MADE);
  await placeOrder(order, send);
  await pass(0);
  expect([heard(page), heard(elsewhere)]).toEqual([[[true, '']], [[true, '']]]);
});

test('the order stays open over the end of the session, and the next one asks', async () => {
  send.mockRejectedValue(noAnswer);
  question.mockResolvedValue(Response.json(ended.response?.data, { status: 401 }));
  await placeOrder(order, send);
  await pass(60);
  expect(heard(page)).toEqual([[undefined, 'Your session has ended.']]);
  expect(question).toHaveBeenCalledTimes(1);
  stop();
  tell({ isMade: true });
  start();
  await pass(1);
  expect(heard(page).at(-1)).toEqual([true, '']);
});

test('on a very slow line the services get more time to tell the outcome', async () => {
  const answerIn = (ms: number) => () =>
    new Promise<Response>((resolve) => {
      setTimeout(() => resolve(Response.json({ success: true, data: { isMade: true } })), ms);
    });
  question.mockImplementation(answerIn(12_000));
  send.mockRejectedValue(noAnswer);
  await placeOrder(order, send);
  await pass(45);
  expect(heard(page)).toEqual([
    [undefined, ''],
    [true, ''],
  ]);
});

test('once the user has left, nobody asks, and what is open stays so', async () => {
  question.mockReturnValue(new Promise(() => {}));
  send.mockRejectedValue(noAnswer);
  await placeOrder(order, send);
  await placeOrder({ ...order, kind: 'Dorvik' }, () => Promise.reject(noAnswer));
  await pass(1);
  stop();
  const { length } = question.mock.calls;
  await pass(60);
  expect(question).toHaveBeenCalledTimes(length);
  expect(heard(page)).toEqual([]);
  expect(await stored()).toHaveLength(2);

  // A session that ends before the phone has read what is open leaves the asking to the next one.
  start();
  stop();
  start();
  await pass(1);
  expect(question).toHaveBeenCalledTimes(length + 2);
});
