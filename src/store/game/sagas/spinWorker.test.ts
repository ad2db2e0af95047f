import { i18n } from '@/locales/i18n';
import { splashActions } from '@/store/actionCreators';
import { startWorkers } from '@/store/sagas/testWorkers';
import { accountActions } from '@/store/slices/account';
import { gameActions } from '../gameActions';
import { player } from '../testPlayer';
import { SPIN_ANSWER_MS } from './spinWorker';

const spin = gameActions.getSpin({ userId: 'ann', gameToken: 'game', qtySpin: 1 });
const won = { ...player, dol: 150, result: { number: 4, text: 'Dol +50' } };
const later = { ...player, dol: 170 };

const toast = (message: string) => ({
  type: 'UPDATE_TOAST',
  payload: expect.objectContaining({ message }),
});

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The service carries out a spin when the test says so, and answers everything else at once: until then, with the
 * player's record from before the spin.
 */
function startSpin() {
  let end = { answer: () => {}, lose: () => {} };
  let record = player;
  const heldRecords: Promise<object>[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation((address) => {
    const reply = (data: object) => Response.json({ success: true, data });
    if (!String(address).endsWith('/spin')) {
      const answer = heldRecords.shift() ?? Promise.resolve(record);
      return answer.then((user) => reply({ user, lists: {}, walkCount: 0 }));
    }
    record = player;
    return new Promise((resolve, reject) => {
      const carriedOut = (tell: () => void) => () => {
        record = later;
        tell();
      };
      end = {
        answer: carriedOut(() => resolve(reply(won))),
        lose: carriedOut(() => reject(new TypeError('Lost'))),
      };
    });
  });
  const { store, seen } = startWorkers();
  store.dispatch(accountActions.updateAccount({ userId: 'ann', token: 'pass' }));
  store.dispatch(spin);
  const after = async (ms: number, act = () => {}) => {
    seen.length = 0;
    act();
    await jest.advanceTimersByTimeAsync(ms);
    return [...seen];
  };
  return {
    store,
    after,
    answer: () => end.answer(),
    lose: () => end.lose(),
    /** The next request for the player's record gets this old one, once the returned function is called. */
    holdRecord: (old: object) => {
      let release = () => {};
      heldRecords.push(
        new Promise((resolve) => {
          release = () => resolve(old);
        }),
      );
      return () => release();
    },
    dol: () => store.getState().userVelmoReducer.userPellgrove.dol,
  };
}

const noAnswer = [
  { type: 'SUCCESS_GET_SPIN', getApiSpin: undefined },
  toast(i18n.t('check_network')),
];

test('a late answer is told, but not reported, and the balances are those of the service', async () => {
  const { after, answer, dol } = startSpin();
  await expect(after(SPIN_ANSWER_MS - 1)).resolves.toEqual([]);
  expect((await after(1)).slice(0, 2)).toEqual(noAnswer);
  await after(10);
  expect(dol()).toBe(player.dol);

  const afterwards = await after(10, answer);
  expect(afterwards).toContainEqual(toast('Your last spin: Dol +50'));
  expect(afterwards).not.toContainEqual(expect.objectContaining({ type: 'SUCCESS_GET_SPIN' }));
  expect(dol()).toBe(170);
});

test('a record from before the next spin does not take that one back', async () => {
  const { store, after, answer, holdRecord, dol } = startSpin();
  await after(SPIN_ANSWER_MS);
  const release = holdRecord({ ...player, dol: 120 });
  await after(10, answer);
  store.dispatch(spin);
  await after(10);
  await after(10, answer);
  await after(10, release);
  expect(dol()).toBe(170);
});

test('a spin whose answer is lost may count, so the balances are asked for', async () => {
  const { after, lose, dol } = startSpin();
  const reports = await after(10, lose);
  expect(reports.slice(0, 2)).toEqual(noAnswer);
  expect(dol()).toBe(170);
});

test('without a connection, all lost spins together wait for one record', async () => {
  const { store, after, lose } = startSpin();
  await after(10, lose);
  const fetch = jest.mocked(globalThis.fetch);
  fetch.mockImplementation(() => Promise.reject(new TypeError('No connection')));
  const requestsAfter = async (spins: number) => {
    for (let left = spins; left > 0; left--) store.dispatch(spin);
    await after(10);
    fetch.mockClear();
    await after(60_000);
    return fetch.mock.calls.length;
  };
  expect(await requestsAfter(5)).toBe(await requestsAfter(1));
});

test('nobody hears of a late answer after the sign-out', async () => {
  const { after, answer, store } = startSpin();
  await after(SPIN_ANSWER_MS);
  store.dispatch(splashActions.updateSplash({ isAuth: true }));
  await expect(after(10, answer)).resolves.toEqual([]);
});
