/*
 * Checks the password rules one by one, the cleaning of typed passwords and the single error key.
 */
import { cleanPassword, passwordError, validatePassword } from './passwordRules';

// Broken rules are listed in a fixed order. The lengths 30 and 31 lie on both sides of the upper
// limit, and a line break counts as a character.
test.each([
  ['', ['length', 'letter', 'digit']],
  ['abcdef1', ['length']],
  ['abcdefg1', []],
  [`a1${'x'.repeat(28)}`, []],
  [`a1${'x'.repeat(29)}`, ['length']],
  ['abcdefgh', ['digit']],
  ['12345678', ['letter']],
  // Only plain letters count as letters.
  ['äöüéèàç1', ['letter']],
  ['a 1 !?* \n', []],
  // An emoji counts as two characters.
  ['abcde1😀', []],
])('the password %j breaks the rules %j', (password, broken) => {
  expect(validatePassword(password)).toEqual(broken);
});

test('all blanks are taken out of a typed password', () => {
  // Non-breaking spaces and line breaks are taken out too.
  expect(cleanPassword(' my\u00a0pass 1\n')).toBe('mypass1');
});

test('every broken rule gives the same error text', () => {
  expect(['short', 'abcdefgh', 'abcdefg1'].map(passwordError)).toEqual([
    'invvalid_pass',
    'invvalid_pass',
    '',
  ]);
});
