import { EMPTY_FIELD, judged } from '@/components/FormInputField';
import { leaveAgain, leavePassword } from './newPassword';

const typed = (password: string, again: string) => ({
  password: { ...EMPTY_FIELD, value: password },
  again: { ...EMPTY_FIELD, value: again },
});

test('a repetition that was typed first follows the password', () => {
  const first = leaveAgain(typed('', 'better2026'));
  expect(first.again.error).not.toBe('');
  const { password, again } = leavePassword({
    ...first,
    password: typed('better2026', '').password,
  });
  expect([password.isValid, again.isValid, again.error]).toEqual([true, true, '']);
});

test('a changed password takes the repetition’s mark without a word', () => {
  const { again } = leavePassword({
    ...typed('better2027', ''),
    again: judged({ ...EMPTY_FIELD, value: 'better2026' }, ''),
  });
  expect(again).toEqual({ value: 'better2026', error: '', isValid: false });
});

test('an unfit password says why, and an empty repetition is left alone', () => {
  const left = leavePassword(typed('short', ''));
  expect(left.password).toEqual({ value: 'short', error: ['length', 'digit'], isValid: false });
  expect(leaveAgain(left)).toEqual(left);
});
