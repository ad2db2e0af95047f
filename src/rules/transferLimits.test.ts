/*
 * Checks what is left of the yearly cap.
 */
import { getMaxInfo } from './transferLimits';

// `undefined` and 'none' become NaN, which fails `>= 1`. Level 3 gives 500,000 + 2 * 200,000.
test.each([
  [49_000, undefined, 1_000],
  [0, 0, 50_000],
  [0, 'none', 50_000],
  [0, 1, 500_000],
  [0, 3, 900_000],
])('with %d used at level %p, %d is left this year', (used, level, left) => {
  expect(getMaxInfo(used, level)).toEqual({ maxTransfer: left });
});
