/*
 * Tables of inputs and expected results for showing finished numbers and for cleaning amounts
 * while they are typed. Surplus decimals are cut in both cases, so 0.9999999 with six decimals
 * stays below 1.
 */
import { formatDecimalInput, formatNumber, formatNumberInput, number_kova_format } from './numbers';

type Given = Parameters<typeof formatNumber>;

// The bare 0 stands for an empty, zero or unreadable value, the text '0' for a real one whose
// shown digits are all zeros, such as 0.5 without decimals.
test.each<[Given, string | 0]>([
  [[1234.56], '1,234'],
  [[1234.5, 6], '1,234.5'],
  [[1200000.5], '1,200,000'],
  [[0.5], '0'],
  [[-12500], '-12,500'],
  [[-0.5], '0'],
  [[-0.5, 1], '-0.5'],
  [[''], 0],
  [[null], 0],
  [[undefined], 0],
  [['abc', 2], 0],
  [['1234567.891', 2], '1,234,567.89'],
  // The digits come from the number's text: counting with it would give 0.299999 and 1.000000.
  [[0.3, 6], '0.3'],
  [[0.9999999, 6], '0.999999'],
  [[5.000_000_1, 6], '5'],
  [[1.5e-7, 8], '0.00000015'],
  [[1.5e21], '1,500,000,000,000,000,000,000'],
  [[1234.5, 2, ',', '.'], '1.234,5'],
  [[1234.5, 2, '.', '$&'], '1$&234.5'],
])('formatNumber%j is %j', (given, shown) => {
  expect(formatNumber(...given)).toBe(shown);
});

// Here the fraction is padded, and the minus stays with the whole part: -0.25 gives '-0' and '25'.
test.each([
  [
    [1234.5, 6],
    ['1,234', '500000'],
  ],
  [
    [0, 6],
    ['0', '000000'],
  ],
  [[Number.NaN, 0], ['0']],
  [
    [12.3456789, 6],
    ['12', '345678'],
  ],
  [
    [999999.9999999, 6],
    ['999,999', '999999'],
  ],
  [
    [0.000_000_25, 6],
    ['0', '000000'],
  ],
  [
    [-0.25, 2],
    ['-0', '25'],
  ],
  [[5, Number.NaN], ['5']],
] as const)('number_kova_format%j is %j', ([value, decimals], parts) => {
  expect(number_kova_format(value, decimals)).toEqual(parts);
});

// The point is dropped like a letter, so '1.5' becomes '15'. Twenty digits stay exact because the
// text never becomes a number.
test.each([
  ['1,0a00', '1,000'],
  ['1.5', '15'],
  ['0012', '12'],
  ['', '0'],
  ['000', '0'],
  ['12345678901234567890', '12,345,678,901,234,567,890'],
])('typing %j as a whole amount shows %j', (typed, shown) => {
  expect(formatNumberInput(typed)).toBe(shown);
});

// Text without digits or a point stays empty here, where a whole amount would show '0'.
test.each([
  ['1234.567', 2, '1,234.56'],
  ['12.', 2, '12.'],
  ['1.9', 0, '1'],
  ['.5', 2, '0.5'],
  ['1,234.5', 2, '1,234.5'],
  ['abc', 2, ''],
  ['', 2, ''],
])('typing %j with %d decimals shows %j', (typed, decimals, shown) => {
  expect(formatDecimalInput(typed, decimals)).toBe(shown);
});
