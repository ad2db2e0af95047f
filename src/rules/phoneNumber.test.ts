/*
 * Checks that the ways of typing a number lead to one international form, and that impossible
 * numbers give undefined.
 */
import { internationalNumber } from './phoneNumber';

// `4915112345678` has no plus sign, so it is also read with one put before it.
test.each([
  ['0151 12345678', 'DE', '+4915112345678'],
  ['15112345678', 'DE', '+4915112345678'],
  ['+49 151 12345678', 'DE', '+4915112345678'],
  ['0049 151 12345678', 'DE', '+4915112345678'],
  ['4915112345678', 'DE', '+4915112345678'],
  ['010-1234-5678', 'KR', '+821012345678'],
  // The number of another country than the chosen one.
  ['+82 10 1234 5678', 'DE', '+821012345678'],
  ['0151 123', 'DE', undefined],
  ['', 'DE', undefined],
  ['15112345678', 'nowhere', undefined],
])('%s in %s is %s', (typed, country, number) => {
  expect(internationalNumber(typed, country)).toBe(number);
});
