/*
 * Runs the timer hooks on a fake clock and checks when they tick, what they count and whether they
 * leave a timer behind. A test either advances the timers, which moves the clock and fires what is
 * due, or sets the system time, which moves the clock alone, as when a phone sleeps or its clock
 * is changed. Hooks that follow the clock catch up at their next tick. The cooldown tests also go
 * through the key-value store, which has to keep the stamp from one mounted hook to the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { useCooldown } from './useCooldown';
import { formatCountdown, useCountdown } from './useCountdown';
import { useCountdownSeconds } from './useCountdownSeconds';
import { useInterval } from './useInterval';
import { useVisibleInterval } from './useVisibleInterval';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

describe('useInterval', () => {
  interface Props {
    callback: () => void;
    delay: number | null;
  }
  const start = (initialProps: Props) =>
    renderHook(({ callback, delay }: Props) => useInterval(callback, delay), { initialProps });

  // The rerender comes 700 ms in, after the tick at 500. The next one is due at 1000 and goes to
  // the second callback. A timer restarted by the rerender would fire only at 1200, and the second
  // count would be 0.
  it('keeps its rhythm when only the callback changes', () => {
    const first = jest.fn();
    const second = jest.fn();
    const { rerender, unmount } = start({ callback: first, delay: 500 });
    pass(700);
    rerender({ callback: second, delay: 500 });
    pass(300);
    expect([first, second].map((callback) => callback.mock.calls.length)).toEqual([1, 1]);
    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });

  it('pauses while the delay is null', () => {
    const callback = jest.fn();
    const { rerender } = start({ callback, delay: null });
    pass(1000);
    rerender({ callback, delay: 100 });
    // Ticks come at 100 and 200 ms. The 50 ms left over make no third one.
    pass(250);
    rerender({ callback, delay: null });
    pass(1000);
    expect(callback).toHaveBeenCalledTimes(2);
  });
});

test('what only draws rests while the app is in the background, and is right at once afterwards', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const callback = jest.fn();
  renderHook(() => useVisibleInterval(callback, 100));
  const switchTo = (currentState: 'active' | 'background') =>
    act(() => {
      Object.assign(AppState, { currentState });
      // The listeners are called by hand, after currentState has changed, so a hook that reads the
      // property and one that uses the argument see the same state.
      for (const [, tell] of listen.mock.calls) tell(currentState);
    });
  pass(200);
  callback.mockClear();

  switchTo('background');
  pass(1000);
  expect(callback).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
  switchTo('active');
  // This call comes with the return itself, before any time has passed. The next one follows a
  // full interval later.
  expect(callback).toHaveBeenCalledTimes(1);
  pass(100);
  expect(callback).toHaveBeenCalledTimes(2);
});

describe('useCountdown', () => {
  it('counts down to 0 each time it is set, and runs no timer at 0', () => {
    const { result, unmount } = renderHook(() => useCountdown(0));
    const seconds = () => result.current[0];
    const set = (value: number) => act(() => result.current[1](value));
    expect(jest.getTimerCount()).toBe(0);

    set(30);
    pass(2000);
    expect(seconds()).toBe(28);
    set(2);
    pass(1000);
    expect(seconds()).toBe(1);
    pass(5000);
    expect(seconds()).toBe(0);
    expect(jest.getTimerCount()).toBe(0);

    set(5);
    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });

  it('includes the time that the app was in the background', () => {
    const { result } = renderHook(() => useCountdown(600));
    expect(formatCountdown(result.current[0])).toEqual({ m: '10', s: '00' });
    // The clock jumps 120 s without a tick. The tick after it finds 121 s passed, and 600 - 121 =
    // 479 s is 07:59.
    jest.setSystemTime(Date.now() + 120_000);
    pass(1000);
    expect(formatCountdown(result.current[0])).toEqual({ m: '07', s: '59' });

    // Setting the phone's clock right must not make the user wait longer.
    jest.setSystemTime(Date.now() - 3_600_000);
    // The first tick finds a negative time. It takes nothing off, but moves the reference point
    // back with the clock, so the second tick takes off one second as usual: 479 becomes 478.
    pass(2000);
    expect(formatCountdown(result.current[0])).toEqual({ m: '07', s: '58' });
  });
});

describe('useCountdownSeconds', () => {
  it('counts down to 0, and begins a full second when it is set', () => {
    const { result, unmount } = renderHook(() => useCountdownSeconds(0));
    const seconds = () => result.current[0];
    const set = (value: number) => act(() => result.current[1](value));
    expect(jest.getTimerCount()).toBe(0);

    set(3);
    pass(900);
    set(2);
    // Setting 2 cleared the timeout that had run for 900 ms. Its own second is 900 ms old here, so
    // the count moves only with the 100 ms that follow.
    pass(900);
    expect(seconds()).toBe(2);
    pass(100);
    expect(seconds()).toBe(1);
    pass(5000);
    expect(seconds()).toBe(0);

    // A count below 0 starts no timer and is left as it is, not raised to 0.
    set(-4);
    pass(5000);
    expect(seconds()).toBe(-4);
    set(5);
    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });
});

describe('useCooldown', () => {
  it('goes on after the phone has slept, and in the next run of the app', async () => {
    const open = async () => {
      const { result, unmount } = renderHook(() => useCooldown('RELOADED_AT', 600));
      // Lets the stored stamp arrive. It sets the count, so a start before that could be
      // overwritten.
      await act(async () => {});
      return { cooldown: () => result.current, unmount };
    };
    const first = await open();
    expect(first.cooldown().secondsLeft).toBe(0);
    await act(() => first.cooldown().start());
    expect(first.cooldown().secondsLeft).toBe(600);
    jest.setSystemTime(Date.now() + 200_000);
    pass(1000);
    expect(first.cooldown().secondsLeft).toBe(399);
    first.unmount();

    const next = await open();
    // The new hook begins at 0 and works the rest out from the stamp: 201 s have passed since the
    // press, and 600 - 201 = 399.
    expect(next.cooldown().secondsLeft).toBe(399);
    jest.setSystemTime(Date.now() + 400_000);
    pass(1000);
    expect(next.cooldown().secondsLeft).toBe(0);

    // Made while the phone's clock was a day ahead.
    await keyValueStore.set('RELOADED_AT', String(Date.now() / 1000 + 86_400));
    // The time passed would be negative and counts as 0. The wait is then the full 600 s instead
    // of 87,000.
    expect((await open()).cooldown().secondsLeft).toBe(600);
  });

  it('starts even if the phone is too full to store the time', async () => {
    jest.spyOn(console, 'log').mockImplementation();
    jest.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('The disk is full'));
    const { result } = renderHook(() => useCooldown('PRESSED_AT', 600));
    await act(async () => {});
    // The count is set before the write, and the failed write is caught inside start, so the
    // promise resolves and the cooldown runs.
    await act(() => expect(result.current.start()).resolves.toBeUndefined());
    expect(result.current.secondsLeft).toBe(600);
  });
});
