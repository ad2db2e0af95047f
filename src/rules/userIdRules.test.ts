/*
 * Checks which IDs pass and which text key the others get.
 */
import { isValidUserIdFormat, validateUserId } from './userIdRules';

const FORM = 'Please_Enter_ID_Corectly';

// The two long IDs have 20 and 21 characters, on either side of the limit.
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

// `validateUserId` refuses the same ID, since only it asks for a small letter.
test('isValidUserIdFormat accepts an ID without small letters', () => {
  expect(isValidUserIdFormat('ALICE')).toBeUndefined();
});
