/*
 * Checks which error key validateEmail gives for good, missing and malformed addresses.
 */
import { validateEmail } from './emailRules';

// The pattern isn't anchored, so blanks around an address don't matter.
test.each([
  ['alice@velmora.example', ''],
  [' alice@velmora.example ', ''],
  ['', 'emptyMail'],
  [undefined, 'emptyMail'],
  ['alice@velmora', 'invalidMail'],
  ['@velmora.example', 'invalidMail'],
  ['alice @ velmora.example', 'invalidMail'],
])('the address %j gives the error %j', (email, key) => {
  expect(validateEmail(email)).toBe(key);
});
