import { act, renderHook } from '@testing-library/react-native';
import { useThrottled } from './useThrottled';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a throttled value changes at once, then after a while, and skips what came between', () => {
  jest.setSystemTime(Date.UTC(2026, 11, 31));
  const { result, rerender } = renderHook(
    ({ value }: { value: string }) => useThrottled(value, 2000),
    {
      initialProps: { value: 'first' },
    },
  );
  pass(5000);
  const values = ['second', 'third', 'fourth'].map((value) => {
    rerender({ value });
    pass(100);
    return result.current;
  });
  expect(values).toEqual(['second', 'second', 'second']);
  pass(2000);
  expect(result.current).toBe('fourth');
});
