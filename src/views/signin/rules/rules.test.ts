import { isValidUserIdFormat, validateUserId } from '@/rules/userIdRules';
import { isBase58 } from './isBase58';
import { validatePrivateKey } from './validatePrivateKey';

const FORM = 'Please_Enter_ID_Corectly';

test.each([
  ['alice', undefined],
  ['Al1ce', undefined],
  ['abcdefghij0123456789', undefined],
  ['abcdefghij01234567890', FORM],
  ['abcd', FORM],
  ['alice_b', FORM],
  ['alice b', FORM],
  ['alicé', FORM],
  ['alice\n', FORM],
  ['ALICE', FORM],
  ['12345', FORM],
  ['', 'Enter_ID'],
])('the ID "%s" gives %s', (id, error) => expect(validateUserId(id)).toBe(error));

test('the form alone asks for no small letter', () => {
  expect(isValidUserIdFormat('ALICE')).toBeUndefined();
});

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
