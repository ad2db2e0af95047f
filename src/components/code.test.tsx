/*
 * Pins down how typed text becomes a code, and how the countdown of a code runs on fake timers.
 */
import { act, renderHook } from '@testing-library/react-native';
import { codeAfter } from './CodeInput';
import { formatCountdown, useCodeCountdown } from './useCodeCountdown';

// Each row holds the text now in the field, the code before it, and the expected code. Six digits
// typed after a full code replace it, but a lone seventh digit is dropped.
test.each([
  ['12', '1', '12'],
  ['1', '12', '1'],
  ['123 456', '', '123456'],
  ['12123456', '12', '123456'],
  ['123456987654', '123456', '987654'],
  ['1234567', '123456', '123456'],
  [' \n', '', ''],
])('typing %j after %j gives %j', (typed, before, code) => {
  expect(codeAfter(typed, before)).toBe(code);
});

describe('the countdown of a code', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  it('goes from ten minutes to 0, and stops there', () => {
    const { result } = renderHook(useCodeCountdown);
    expect(formatCountdown(result.current)).toEqual({ m: '10', s: '00' });
    pass(1000);
    expect(formatCountdown(result.current)).toEqual({ m: '09', s: '59' });
    // One second has already passed, so 600 - 1 - 598 leaves 1.
    pass(598_000);
    expect(formatCountdown(result.current)).toEqual({ m: '00', s: '01' });
    pass(1000);
    expect(result.current).toBe(0);
    expect(jest.getTimerCount()).toBe(0);
  });

  it('includes the time that the app was in the background', () => {
    const { result, unmount } = renderHook(useCodeCountdown);
    // This moves the clock without running a timer, as in a sleeping app. The next tick must then
    // count 600 - 120 - 1 = 479.
    jest.setSystemTime(Date.now() + 120_000);
    pass(1000);
    expect(result.current).toBe(479);
    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });
});
