import { isBase58, validatePrivateKey } from './privateKeyRules';

test.each([
  ['5Kd3', undefined],
  ['', 'Invalid_Private_Key'],
  ['5Kd0', 'Invalid_Private_Key'],
  ['5K d3', 'Invalid_Private_Key'],
])('the private key "%s" gives %s', (key, error) => expect(validatePrivateKey(key)).toBe(error));

test('isBase58 accepts an empty text, but no line break', () => {
  expect(isBase58('')).toBe(true);
  expect(isBase58('5Kd3\n')).toBe(false);
});
