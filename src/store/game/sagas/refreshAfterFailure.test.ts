import {
  answering,
  noConnection,
  settle,
  startWorkers,
  tellingOutcome,
} from '@/store/sagas/testWorkers';
import { accountActions } from '@/store/slices/account';
import { gameActions } from '../gameActions';
import { player } from '../testPlayer';

const credentials = { userId: 'ann', userToken: 'pass', gameToken: 'game' };
const start = gameActions.getActivities({ ...credentials, actionId: 100 });
const ask = gameActions.getUser({ userId: 'ann', token: 'pass', getItemData: 1 });
const record = { success: true, data: { user: { ...player, energy: 9 }, lists: {} } };
const refused = answering(400, { success: false, message: 'No' });

/** Services that answer every request for the player's record, and the changes as told. */
function play(change: () => Promise<Response>) {
  const fetch = jest.spyOn(globalThis, 'fetch');
  fetch.mockImplementation((address) => {
    if (`${address}`.endsWith('/cancel-order')) return tellingOutcome({ isMade: false })();
    return `${address}`.endsWith('/get-user') ? answering(200, record)() : change();
  });
  const { store, outcome } = startWorkers();
  store.dispatch(accountActions.updateAccount({ userId: 'ann', token: 'pass' }));
  return { fetch, outcome, energy: () => store.getState().userVelmoReducer.userPellgrove.energy };
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['refused', refused],
  ['refused with the status of a success', answering(200, { success: false, message: 'No' })],
  ['not answered', noConnection],
])('after a change that was %s, the app has the record of the service again', async (_, change) => {
  const { outcome, energy } = play(change);
  await outcome(start);
  expect(energy()).toBe(9);
});

test('a session that has ended meanwhile is told', async () => {
  const { fetch, outcome } = play(noConnection);
  fetch.mockImplementation((address) =>
    `${address}`.endsWith('/get-user')
      ? answering(401, { success: false, status: 401 })()
      : noConnection(),
  );
  await expect(outcome(start)).resolves.toContainEqual(gameActions.setExpiredToken(true));
});

test('nothing is asked after a success', async () => {
  const { fetch, outcome } = play(answering(200, { success: true, data: { energy: 5 } }));
  await outcome(start);
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('an answer that the next change has made stale is dropped, and requested anew', async () => {
  const { fetch, outcome, energy } = play(answering(200, { success: true, data: { energy: 5 } }));
  const old = { success: true, data: { user: { ...player, energy: 1 }, lists: {} } };
  let answerOld = () => {};
  fetch.mockImplementationOnce(refused).mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answerOld = () => resolve(Response.json(old));
      }),
  );
  await outcome(start);
  await outcome(start);
  answerOld();
  await settle();
  expect(energy()).toBe(9);
});

test('without a connection, the request for the record is retried until it comes', async () => {
  jest.useFakeTimers();
  const { fetch, outcome, energy } = play(noConnection);
  const recordComes = fetch.getMockImplementation();
  fetch.mockImplementation(noConnection);
  const told = outcome(start);
  await jest.advanceTimersByTimeAsync(60_000);
  await told;
  expect(energy()).toBeUndefined();

  fetch.mockImplementation(recordComes);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(energy()).toBe(9);
  const { length } = fetch.mock.calls;
  await jest.advanceTimersByTimeAsync(120_000);
  expect(fetch).toHaveBeenCalledTimes(length);
});

test.each([
  ['before', [ask, start]],
  ['during', [start, ask]],
])(
  'a record that was requested %s a change doesn’t take it back, and is requested anew',
  async (_, presses) => {
    const answers: Record<string, (() => void)[]> = { change: [], record: [] };
    const late = (name: string, body: object) => () =>
      new Promise<Response>((resolve) => {
        answers[name]?.push(() => resolve(Response.json(body)));
      });
    const { fetch, outcome, energy } = play(late('change', { success: true, data: { energy: 5 } }));
    const later = fetch.getMockImplementation();
    const old = late('record', {
      success: true,
      data: { user: { ...player, energy: 1 }, lists: {} },
    });
    fetch.mockImplementation((...request) => {
      const isFirst = `${request[0]}`.endsWith('/get-user') && answers.record?.length === 0;
      return isFirst ? old() : (later?.(...request) ?? noConnection());
    });
    for (const press of presses) await outcome(press);
    for (const name of ['change', 'record']) {
      for (const answer of answers[name] ?? []) answer();
      await settle();
      expect(energy()).not.toBe(1);
    }
    expect(energy()).toBe(9);
  },
);
