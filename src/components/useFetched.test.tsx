/*
 * Mounts the fetching hook with a fake service and the real store, and checks when it asks, what
 * the page shows meanwhile and what the user is told. Tests steer it through the answers of the
 * mock, the fake clock and the switches of the app's state. A missing answer is asked for again,
 * while a refusal is final until a refresh or a return to the app. The store and AppState are
 * shared by the tests, so the toast is reset before each test and the app made active after it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { RequestError } from '@/api/http';
import { toastActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { useFetched } from './useFetched';

const NO_ANSWER = new RequestError('No answer');
const refusal = (status: number, message: string) =>
  new RequestError('Refused', { status, data: { success: false, message } });

/**
 * Spied on before a page opens, so that switchTo has the listeners to call.
 */
const listen = jest.spyOn(AppState, 'addEventListener');
/** Second by second, since each answer sets the timer of the next request. */
async function pass(seconds: number) {
  for (let second = 0; second < seconds; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
}
const switchTo = (currentState: 'active' | 'background') =>
  act(async () => {
    Object.assign(AppState, { currentState });
    for (const [, tell] of listen.mock.calls) tell(currentState);
  });
const told = () => store.getState().messageToast;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  store.dispatch(toastActions.updateToast({ visible: false, message: '' }));
});
afterEach(() => switchTo('active'));

/** Opens a page that shows the answer of a service. */
async function open(ask: jest.Mock<Promise<number>>, keep?: (answer: number) => void) {
  const { result, rerender } = renderHook(
    ({ subject }: { subject?: string }) => useFetched(subject, ask, { keep }),
    {
      initialProps: { subject: 'coins' },
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    },
  );
  // Lets an answer that is ready reach the page before the test looks at it.
  await act(async () => {});
  return { page: result, show: (subject?: string) => act(async () => rerender({ subject })) };
}

test('what is unknown is neither an answer nor 0, and comes by itself once the connection is back', async () => {
  const ask = jest.fn().mockRejectedValue(NO_ANSWER);
  const { page } = await open(ask);
  expect(page.current).toMatchObject({ answer: undefined, isKnown: false });
  expect(page.current.failure).toMatch(/network/);
  expect(told()).toMatchObject({ visible: true, message: expect.stringMatching(/network/) });

  // Once is enough.
  store.dispatch(toastActions.updateToast({ visible: false }));
  // Gives the pauses between requests time to reach their steady length. The 4 requests counted in
  // the next 60 s mean about 15 s each, which is why 15 s are enough for the answer further down.
  await pass(120);
  expect(told().visible).toBe(false);
  ask.mockClear();
  await pass(60);
  expect(ask).toHaveBeenCalledTimes(4);

  // A page that tests the answer for truth would take this 0 for a missing one. isKnown tells them
  // apart.
  ask.mockResolvedValue(0);
  await pass(15);
  expect(page.current).toMatchObject({ answer: 0, isKnown: true, failure: undefined });
  ask.mockClear();
  await pass(60);
  expect(ask).not.toHaveBeenCalled();
});

test('a page in the background asks for nothing, and for what is new when the user comes back', async () => {
  const ask = jest.fn().mockRejectedValue(NO_ANSWER);
  const { page } = await open(ask);
  await switchTo('background');
  ask.mockClear();
  await pass(60);
  expect(ask).not.toHaveBeenCalled();

  ask.mockResolvedValue(5);
  await switchTo('active');
  await pass(10);
  expect(page.current.answer).toBe(5);
  // The return asks once, and the answer ends the asking: the 10 s that follow bring no second
  // request.
  expect(ask).toHaveBeenCalledTimes(1);

  // A phone that wakes up has no network for a moment.
  store.dispatch(toastActions.updateToast({ visible: false }));
  await switchTo('background');
  ask.mockRejectedValueOnce(NO_ANSWER).mockResolvedValue(6);
  await switchTo('active');
  // The old answer stays beside the failure. The next try comes within 3 s and clears the failure,
  // and the user sees no toast for it.
  expect(page.current).toMatchObject({ answer: 5, failure: expect.stringMatching(/network/) });
  await pass(3);
  expect(page.current).toMatchObject({ answer: 6, failure: undefined });
  expect(told().visible).toBe(false);
});

test('a refusal is told and not repeated, and an ended session is told in any case', async () => {
  // Some services send the key of a text.
  const ask = jest.fn().mockRejectedValue(refusal(403, 'Server_maintenance'));
  const { page } = await open(ask);
  // Long enough for several repeats if the refusal were treated like a missing answer.
  await pass(60);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(told().message).toMatch(/under maintenance/);
  expect(page.current.failure).toBe(told().message);

  ask.mockResolvedValueOnce(5);
  await act(() => page.current.refresh());
  expect(page.current).toMatchObject({ answer: 5, failure: undefined });
  ask.mockRejectedValue(refusal(401, 'Your session has ended.'));
  await switchTo('background');
  await switchTo('active');
  await pass(60);
  expect(store.getState().popup).toMatchObject({ visible: true, title: 'Notice' });
  // The three requests are the first one, the refresh and the one on return. The 60 s after the
  // ended session add none.
  expect(ask).toHaveBeenCalledTimes(3);
});

test('who looks away while the answer is on its way neither waits longer nor asks each time', async () => {
  const answers: ((answer: number) => void)[] = [];
  const ask = jest.fn(() => new Promise<number>((resolve) => answers.push(resolve)));
  const { page } = await open(ask);
  // The absences add up to 1, 2 and 6 s. After the first two the open request is still the only
  // one, and the last return starts a second.
  for (const seconds of [1, 1, 4]) {
    expect(ask).toHaveBeenCalledTimes(1);
    await switchTo('background');
    await pass(seconds);
    await switchTo('active');
  }
  // By now something may have changed. Until that is known, the first answer shows.
  expect(ask).toHaveBeenCalledTimes(2);
  await act(async () => answers[0]?.(5));
  expect(page.current).toMatchObject({ answer: 5, isKnown: true });
  await act(async () => answers[1]?.(6));
  expect(page.current.answer).toBe(6);
});

test('only the last request counts, and each subject has its own answers', async () => {
  // A placeholder until the promise below is made. Its executor runs at once, so the real resolver
  // is in place before the page opens.
  let answerLate = (_: number) => {};
  const late = new Promise<number>((resolve) => {
    answerLate = resolve;
  });
  const ask = jest.fn().mockReturnValueOnce(late).mockResolvedValue(7);
  const keep = jest.fn();
  const { page, show } = await open(ask, keep);
  // The balance after a payment, for example.
  act(() => page.current.set(90));
  // This request began before the value was set, so its 100 is dropped: the page stays at 90, and
  // keep never hears of it.
  await act(async () => answerLate(100));
  expect(page.current.answer).toBe(90);
  expect(keep.mock.calls).toEqual([[90]]);
  // Hands back the value that was set, without a new request.
  expect(await page.current.current()).toBe(90);
  expect(ask).toHaveBeenCalledTimes(1);

  // Without a subject the old answer is gone at once and nothing is asked. The next subject then
  // starts its own request.
  await show(undefined);
  expect(page.current).toMatchObject({ answer: undefined, isKnown: false });
  expect(ask).toHaveBeenCalledTimes(1);
  await show('other coins');
  expect(page.current.answer).toBe(7);
});
