/*
 * Checks how an amount is split, which range a balance allows, and which refusal comes first.
 */
import { checkTokenizeAmount, divideAmount, tokenizableAmount } from './tokenizing';

test.each([
  ['KOVA', 1000, 30, 970],
  ['DORVIK', 1000, 730, 270],
  ['KOVA', 0.7, 0.021, 0.679],
] as const)('of %s %d the service keeps %d, and %d is turned into tokens', (...figures) => {
  const [coin, amount, fee, received] = figures;
  expect(divideAmount(coin, amount)).toEqual({ fee, received });
});

/**
 * Figures of the test's own, so the rows don't depend on `TOKENIZING_BOUNDS`.
 */
const BOUNDS = { least: 1000, unit: 100 };

// 2345.9 is cut to floor(23.459) * 100 = 2300. A balance or a limit below 1000 makes both ends 0.
test.each([
  [2345.9, undefined, 1000, 2300],
  [12_000, 5000, 1000, 5000],
  [1000, undefined, 1000, 1000],
  [999.999999, undefined, 0, 0],
  [5000, 900, 0, 0],
])('a balance of %d with a limit of %p allows %d to %d', (balance, limit, min, max) => {
  expect(tokenizableAmount(balance, { ...BOUNDS, limit })).toEqual({ min, max });
});

// The order of the checks shows here: a limit of 900 also makes the maximum 0, yet the message
// about the limit wins because it is tested first. NaN fails `amount >= least`, so it counts as
// too small.
test.each([
  [2300, 2345, undefined, undefined],
  [50, 2345, undefined, 'The least amount of KOVA is 1000.'],
  [Number.NaN, 2345, undefined, 'The least amount of KOVA is 1000.'],
  [1234, 2345, undefined, 'The amount must be a multiple of 100.'],
  [2400, 2345, undefined, 'You can tokenize up to 2300 KOVA now.'],
  [1000, 999, undefined, 'You need at least 1000 KOVA to tokenize.'],
  [2000, 2345, 1500, 'You can tokenize up to 1500 KOVA now.'],
  [1000, 2345, 900, "You have reached today's limit for KOVA."],
])(
  'to %d of a balance of %d with a limit of %p the answer is %p',
  (amount, balance, limit, fault) => {
    expect(checkTokenizeAmount('KOVA', amount, balance, { ...BOUNDS, limit })).toBe(fault);
  },
);
