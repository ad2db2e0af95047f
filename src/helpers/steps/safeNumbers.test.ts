/*
 * Runs each value through all three functions, since they differ on texts: '15' is 15 for
 * `toNumber`, but 0 for `nonNegative`.
 */
import { isValidNumber, nonNegative, toNumber } from './safeNumbers';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

// Reading stops at the first character that doesn't fit, so '12.9' gives 12.
test.each<[unknown, boolean, number, number]>([
  // value, isValidNumber, toNumber, nonNegative
  [7, true, 7, 7],
  [0, true, 0, 0],
  [-3, true, -3, 0],
  [Number.NaN, false, 0, 0],
  ['15', false, 15, 0],
  [' 42px', false, 42, 0],
  ['0x1A', false, 26, 0],
  ['12.9', false, 12, 0],
  ['steps', false, 0, 0],
  [null, false, 0, 0],
])('%j', (value, isValid, number, notNegative) => {
  expect(isValidNumber(value)).toBe(isValid);
  expect(toNumber(value)).toBe(number);
  expect(nonNegative(value)).toBe(notNegative);
});
