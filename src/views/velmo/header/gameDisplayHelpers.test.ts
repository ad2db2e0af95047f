/*
 * Checks how balances are shortened and amounts are written, mostly at the borders between two
 * forms.
 */
import { formatAmount, formatCompact } from './gameDisplayHelpers';

test.each([
  [0, '0'],
  [12.34, '12.3'],
  [999, '999'],
  [1000, '1K'],
  [12_399, '12.3K'],
  [999_999, '999.9K'],
  [1_000_000, '1M'],
  [1_299_999, '1.2M'],
  [2_500_000_000, '2.5B'],
  [-5432, '-5.4K'],
])('the balance %d is shown as %s, never as more than it is', (value, text) => {
  expect(formatCompact(value)).toBe(text);
});

// Up to 999 the result stays a number and above that it is a string, which toBe tells apart.
test.each([
  [0.009, 0],
  [0.01, 0.01],
  [999, 999],
  [1000.5, '1,000.5'],
])('the amount %d is written as %s', (value, text) => {
  expect(formatAmount(value)).toBe(text);
});
