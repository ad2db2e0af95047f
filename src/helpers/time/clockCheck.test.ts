import { TIME_SOURCE_URLS } from '@/config/appConfig';
import { keyValueStore } from '../storage/keyValueStore';
import { fetchDateTimeSync } from './clockCheck';

const NOW = Date.parse('2024-03-05T12:00:00Z');

const dated = (offset: number, status = 200, said: object = { success: status === 200 }) =>
  Response.json(said, { status, headers: { date: new Date(NOW + offset).toUTCString() } });
const bodyOnly = (offset: number) =>
  new Response(JSON.stringify({ success: true, data: NOW + offset }), { status: 200 });
const silent = new Error('No answer');

/** Runs the check. The time sources give these answers, one after the other. */
async function check(...answers: (Response | Error)[]) {
  jest.useFakeTimers({ now: NOW });
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    const answer = answers.shift() ?? silent;
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const result = await fetchDateTimeSync('SERVER_CLOCK_KEY');
  const asked = ask.mock.calls.map(([url]) => url);
  ask.mockRestore();
  jest.useRealTimers();
  return { wrong: result?.success, asked };
}

test.each([
  ['a clock that is five minutes slow is accepted', dated(300_000), false],
  ['a clock that is one second slower is wrong', dated(301_000), true],
  ['a clock that is as much too fast is wrong', dated(-301_000), true],
  ['an answer with status 401 has the time too', dated(0, 401), false],
  ['without a date header the body has the time', bodyOnly(301_000), true],
])('%s', async (_, answer, wrong) => {
  expect(await check(answer)).toEqual({ wrong, asked: [TIME_SOURCE_URLS[0]] });
});

test('the first source that answers decides, and its time is stored', async () => {
  const { wrong, asked } = await check(silent, dated(0, 500), dated(2000));
  expect(wrong).toBe(false);
  expect(asked).toEqual(TIME_SOURCE_URLS);
  expect(await keyValueStore.get('SERVER_CLOCK_KEY')).toBe(String(NOW + 2000));
});

test('a router with a wrong clock that answers for the sources tells nothing', async () => {
  const foreign = [dated(-1e12, 401, { error: 'Pay first' }), new Response('<html>Sign in</html>')];
  expect((await check(...foreign, dated(0))).wrong).toBe(false);
});

test('a phone that is too full to store the time has a right clock all the same', async () => {
  jest.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('The disk is full'));
  expect((await check(dated(0))).wrong).toBe(false);
});

test('without a connection nobody knows whether the clock is wrong', async () => {
  expect(await check()).toEqual({ wrong: undefined, asked: TIME_SOURCE_URLS });
});

test.each([
  ['it reads the answer', 1000],
  ['it is answered', 3_600_000],
])('a phone that has slept before %s has a right clock', async (_, time) => {
  jest.useFakeTimers({ now: NOW });
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    jest.setSystemTime(NOW + 3_600_000);
    return dated(time);
  });
  expect(await fetchDateTimeSync('SERVER_CLOCK_KEY')).toEqual({ success: false });
  ask.mockRestore();
  jest.useRealTimers();
});

test.each([
  ['is as slow', async () => new Promise<never>(() => {})],
  ['can’t be reached', () => Promise.reject(silent)],
])('a source that answers late still counts, also if the next one %s', async (_, next) => {
  jest.useFakeTimers({ now: NOW });
  const ask = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(next)
    .mockImplementationOnce(async () => {
      await new Promise((resolve) => setTimeout(resolve, 9000));
      return dated(9000);
    });
  const checked = fetchDateTimeSync('SERVER_CLOCK_KEY');
  await jest.advanceTimersByTimeAsync(9000);
  expect(await checked).toEqual({ success: false });
  expect(ask.mock.calls.length).toBeGreaterThan(1);
  ask.mockRestore();
  jest.useRealTimers();
});

test('the check ends even if no source ever answers', async () => {
  jest.useFakeTimers({ now: NOW });
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, options) =>
      new Promise((_, reject) => {
        options?.signal?.addEventListener('abort', () => reject(silent));
      }),
  );
  const checked = fetchDateTimeSync('SERVER_CLOCK_KEY');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await checked).toBeUndefined();
  ask.mockRestore();
  jest.useRealTimers();
});
