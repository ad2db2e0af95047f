import { isBase58, validatePrivateKey } from './privateKeyRules';

test.each([
  ['5Kd3', undefined],
  ['', 'Invalid_Private_Key'],
  ['5Kd0', 'Invalid_Private_Key'],
  ['5K d3', 'Invalid_Private_Key'],
])('the private key "%s" gives %s', (key, error) => expect(validatePrivateKey(key)).toBe(error));

test('an empty text is Base58, one with a line break is not', () => {
  expect(isBase58('')).toBe(true);
  expect(isBase58('5Kd3\n')).toBe(false);
});
