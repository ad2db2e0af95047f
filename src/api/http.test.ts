/*
 * Checks how `http.ts` sorts answers into success, refusal and loss, with `fetch` and
 * `XMLHttpRequest` replaced so that no request leaves the test. One group of tests feeds in
 * answers that don't come from the services, another ends a session while requests are pending,
 * and the rest move a fake clock to find the limits of silence. The tests share the `fetch` spy,
 * the service clock and the session number, so one that changes the clock or the timers sets them
 * back.
 */
import { serviceNow, setServiceTime } from '@/helpers/time/serviceClock';
import type { Done } from './contract/route';
import { remoteSettingsRoute } from './contract/startRoutes';
import {
  accepted,
  cancelPendingRequests,
  EndedSessionError,
  postForApp,
  RequestError,
  send,
  sendFiles,
} from './http';
import { landApi } from './landApi';
import { transferApi } from './transferApi';
import { userTokenApi } from './userTokenApi';

const ask = jest.spyOn(globalThis, 'fetch');

const ADDRESS = 'https://main.example/score';

test.each([
  [
    'the sign-in page of a Wi-Fi network',
    new Response('<html>Sign in to the Wi-Fi</html>'),
    undefined,
  ],
  ['an answer without content', new Response('null'), undefined],
  [
    'an error without JSON',
    new Response('<html>Bad gateway</html>', { status: 502 }),
    { status: 502, isForeign: true },
  ],
  [
    'an error in a gateway’s own JSON',
    Response.json({ status: 401, message: 'Unauthorized' }, { status: 401 }),
    { status: 401, isForeign: true, data: { success: false, message: '' } },
  ],
])('%s counts as a failed request', async (_, said, response) => {
  ask.mockResolvedValueOnce(said);
  const failure = await send(ADDRESS).catch((error) => error);
  expect(failure).toBeInstanceOf(RequestError);
  // For a case with `undefined`, `response &&` leaves it as it is, so the error must carry no
  // response at all. For the others only the listed fields are compared.
  expect(failure.response).toEqual(response && expect.objectContaining(response));
});

test('an answer that doesn’t say whether it has succeeded is no refusal of the services', async () => {
  ask.mockResolvedValueOnce(Response.json({ error: 'Too many connections' }));
  // `send` itself resolves here, because the status is 200 and the body is an object. It is
  // `accepted` that throws, since `success` is missing.
  const failure = await send<Done>(ADDRESS)
    .then(accepted)
    .catch((error) => error);
  expect(failure.response).toMatchObject({ status: 200, isForeign: true });
});

test('only the services say what time it is for them', async () => {
  const now = Date.now();
  setServiceTime(now);
  // 1e9 milliseconds after the epoch is a day in January 1970, so a clock that follows this header
  // can't be mistaken for the present.
  const headers = { date: new Date(1e9).toUTCString() };
  for (const foreign of [
    new Response('<html>Sign in to the Wi-Fi</html>', { headers }),
    Response.json({ error: 'Gone' }, { headers, status: 502 }),
  ]) {
    ask.mockResolvedValueOnce(foreign);
    await send(ADDRESS).catch(() => undefined);
  }
  expect(serviceNow()).toBeGreaterThanOrEqual(now);
  ask.mockResolvedValueOnce(Response.json({ success: true }, { headers }));
  await send(ADDRESS);
  // The clock now runs from 1e9, and 2e9 leaves ample room for the time that passes meanwhile.
  expect(serviceNow()).toBeLessThan(2e9);
  // The service clock outlives the test, so later ones would otherwise start in 1970.
  setServiceTime(Date.now());
});

test('a late answer reaches nobody once the session has ended, unless it is the same for everybody', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  let answer = () => {};
  const late = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // All requests wait for the same promise, so the test decides when their answers come: after the
  // session has ended.
  ask.mockImplementation(() => late.then(() => Response.json({ success: true, data: [] })));
  const session = { userId: 'alice', token: 'token' };
  const payment = { receiver: 'bruno', amount: 5, memo: '', password: 'secret', timestamp: 0 };
  const personal = [
    transferApi.sKova.transfer(session, payment, 'first'),
    transferApi.cKova.balance(session),
    landApi.fetchMyLands({ mainnetId: 'alice', token: 'token' }),
    userTokenApi.fetchServerClock(),
  ];
  const settings = postForApp(ADDRESS, remoteSettingsRoute, { secret: '' });
  // Lets the steps before `fetch` finish. A request notes the session number on its way there, and
  // one that did so after the cancel would belong to the new session and not fail.
  await new Promise(setImmediate);
  expect(ask).toHaveBeenCalledTimes(5);

  cancelPendingRequests();
  answer();
  for (const request of personal) await expect(request).rejects.toThrow(EndedSessionError);
  // Sent with `isForApp`, so the changed session number doesn't count for it.
  await expect(settings).resolves.toMatchObject({ status: 200 });
});

describe('an answer in pieces', () => {
  const SECOND = 1000;
  // The ú takes two bytes and the emoji four, so pieces of one byte cut through characters. The
  // reader must join them before it decodes. In all there are 37 bytes, which at 20 seconds each
  // take over 12 minutes.
  const bytes = new TextEncoder().encode(JSON.stringify({ name: 'Júlia 🙂', rows: [1, 2, 3] }));

  /** Sends one byte of the answer every 20 seconds, and then nothing more. */
  async function answerSlowly(pieces: number, isWhole: boolean) {
    // Only the timers are faked. Streams and promises go on with the real `nextTick`,
    // `queueMicrotask` and `setImmediate`.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
    const body = new ReadableStream<Uint8Array>({
      async start(stream) {
        for (const byte of bytes.slice(0, pieces)) {
          await new Promise((resolve) => setTimeout(resolve, 20 * SECOND));
          stream.enqueue(new Uint8Array([byte]));
        }
        if (isWhole) stream.close();
      },
    });
    ask.mockResolvedValueOnce(new Response(body));
    const end = jest.fn();
    // Not awaited, as the tests look at `end` while the request is still running. It gets the data
    // or the error, whichever comes.
    send(ADDRESS, { userId: 'alice' }).then(({ data }) => end(data), end);
    await jest.advanceTimersByTimeAsync(pieces * 20 * SECOND);
    return end;
  }
  afterEach(() => jest.useRealTimers());

  test('arrives however long it takes', async () => {
    const end = await answerSlowly(bytes.length, true);
    expect(end).toHaveBeenCalledWith({ name: 'Júlia 🙂', rows: [1, 2, 3] });
  });

  test('counts as lost after 30 seconds of silence', async () => {
    // The fifth byte comes at 100 seconds, so the request should end at about 130: not yet at 129,
    // but by 131.
    const end = await answerSlowly(5, false);
    await jest.advanceTimersByTimeAsync(29 * SECOND);
    expect(end).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(2 * SECOND);
    expect(end).toHaveBeenCalledWith(expect.any(RequestError));
    // Giving up must also abort the `fetch`, or the connection would stay open.
    expect(ask.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
  });
});

test('a request without an answer ends after 30 seconds, a long one later', async () => {
  jest.useFakeTimers();
  ask.mockImplementation(
    (_, options) =>
      new Promise((_, reject) => {
        // The promise never settles by itself, so only the abort after the time limit can end the
        // request.
        options?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  );
  const ended: string[] = [];
  send(ADDRESS, { userId: 'alice' }).catch(() => ended.push('short'));
  // About 200,000 characters add a tenth of that in milliseconds: 30 + 20 = 50 seconds. The checks
  // at 29, 31 and 51 seconds lie on either side of both limits.
  send(ADDRESS, { text: 'A'.repeat(200_000) }).catch(() => ended.push('long'));
  await jest.advanceTimersByTimeAsync(29_000);
  expect(ended).toEqual([]);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(ended).toEqual(['short']);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(ended).toEqual(['short', 'long']);
  jest.useRealTimers();
});

describe('photos', () => {
  /** A request whose bytes the test moves. */
  class Upload {
    /**
     * The request is created inside the code under test, so this is the way for the test to get
     * hold of it.
     */
    static last: Upload;
    upload: { onprogress?: (sent: { loaded: number }) => void } = {};
    onload?: () => void;
    onloadend?: () => void;
    status = 200;
    responseText = '{"success":true}';
    abort = jest.fn();
    open() {}
    setRequestHeader() {}
    send() {
      Upload.last = this;
    }
  }

  function start() {
    jest.useFakeTimers();
    Object.assign(globalThis, { XMLHttpRequest: Upload });
    const end = jest.fn();
    sendFiles(ADDRESS, { userid: 'alice' }, new FormData()).then(({ data }) => end(data), end);
    // Read without waiting: `sendFiles` must have set its handlers and called `send()` before it
    // returns its promise.
    const { upload, onload, onloadend, abort } = Upload.last;
    return {
      end,
      abort,
      answer() {
        onload?.();
        onloadend?.();
      },
      // `loadend` without a `load` before it is how a broken connection shows itself.
      breakOff: () => onloadend?.(),
      /** So many KB have gone out since the start, and then nothing for so many seconds. */
      async move(kilobytes: number, seconds: number) {
        // `loaded` is the total since the start, not what was added since the last event.
        upload.onprogress?.({ loaded: kilobytes * 1000 });
        await jest.advanceTimersByTimeAsync(seconds * 1000);
      },
    };
  }
  afterEach(() => jest.useRealTimers());

  test('arrive however long it takes, also from the buffer of the phone', async () => {
    const { end, move, answer } = start();
    // After 100 KB the silence may last 30 + 10 = 40 seconds, after 1,200 KB 30 + 120 = 150. So 35
    // seconds fit at every step, and so do the 115 at the end.
    for (let sent = 100; sent <= 1200; sent += 100) await move(sent, 35);
    // All have left the app, and go on leaving the phone at 10 KB a second.
    await move(1200, 115);
    expect(end).not.toHaveBeenCalled();
    answer();
    await move(1200, 0);
    expect(end).toHaveBeenCalledWith({ success: true });
  });

  test('are given up once nothing moves, or the connection breaks', async () => {
    const stalled = start();
    // 100 KB allow 40 seconds: 39 are still within the limit, 41 are beyond it.
    await stalled.move(100, 39);
    expect(stalled.end).not.toHaveBeenCalled();
    await stalled.move(100, 41);
    expect(stalled.end).toHaveBeenCalledWith(expect.any(RequestError));
    expect(stalled.abort).toHaveBeenCalled();

    const broken = start();
    await broken.move(100, 1);
    broken.breakOff();
    await broken.move(100, 0);
    expect(broken.end).toHaveBeenCalledWith(expect.any(RequestError));
  });
});
