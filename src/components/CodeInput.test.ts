import { codeAfter } from './CodeInput';

test.each([
  ['12', '1', '12'],
  ['1', '12', '1'],
  ['123 456', '', '123456'],
  ['12123456', '12', '123456'],
  ['123456987654', '123456', '987654'],
  ['1234567', '123456', '123456'],
  [' \n', '', ''],
  ['Code: 123456', '', '123456'],
  ['12۳', '12', '123'],
])('typing %j after %j gives %j', (typed, before, code) => {
  expect(codeAfter(typed, before)).toBe(code);
});
