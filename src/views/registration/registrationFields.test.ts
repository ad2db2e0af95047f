/*
 * Plays a user of the registration form without rendering it. Every step takes the whole form
 * state and returns the next one, so the tests chain typing, leaving a field and the answer about
 * the ID, and look at the state in between. The order matters: errors about the rules appear on
 * leaving a field, not while typing.
 */
import {
  applyIdCheck,
  blurId,
  blurPassword,
  EMPTY_FORM,
  isComplete,
  type PasswordField,
  type RegistrationFields,
  typeId,
  typePassword,
} from './registrationFields';

/**
 * Both passwords are typed but not left yet: they have no error and don't count as valid. The ID
 * is still empty.
 */
const typed = (password: string, again: string): RegistrationFields => ({
  ...EMPTY_FORM,
  password: { value: password, error: '', isValid: false },
  again: { value: again, error: '', isValid: false },
});

const isFree = (fields: RegistrationFields, text: string) =>
  applyIdCheck(typeId(fields, text), false);

describe('an ID', () => {
  it('is put into small letters, and has to be checked again after every change', () => {
    const checked = isFree(EMPTY_FORM, 'ALICE1');
    expect(checked).toMatchObject({ id: { value: 'alice1', isValid: true }, idChecked: true });
    // A valid new text drops the old answer at once, because that answer was about "alice1" and
    // not about "alice12".
    expect(typeId(checked, 'alice12').idChecked).toBe(false);
  });

  it('that breaks the rule gets its error when the user leaves the field', () => {
    const tooShort = typeId(isFree(EMPTY_FORM, 'alice1'), 'al');
    // While the text breaks the rule, the earlier check mark stays: "al" after the checked
    // "alice1" still has idChecked true. Only leaving the field sets the error and clears the
    // mark.
    expect(tooShort).toMatchObject({ id: { error: '', isValid: false }, idChecked: true });
    const left = blurId(tooShort);
    expect(left).toMatchObject({ id: { value: 'al', isValid: false }, idChecked: false });
    expect(left.id.error).toBe('Please_Enter_ID_Corectly');
    expect(blurId(EMPTY_FORM)).toBe(EMPTY_FORM);
  });

  it('that is taken keeps its error until it is changed', () => {
    const taken = applyIdCheck(typeId(EMPTY_FORM, 'alice1'), true);
    expect(taken).toMatchObject({
      id: { error: 'ID_Duplicated', isValid: false },
      idChecked: true,
    });
    // "alice1" itself obeys the rule, so checking it again would wipe out ID_Duplicated. blurId
    // therefore returns a field with an error untouched.
    expect(blurId(taken)).toEqual(taken);
    expect(typeId(blurId(taken), 'alice12')).toMatchObject({
      id: { error: '', isValid: true },
      idChecked: false,
    });
  });
});

// The password's own rule comes before the comparison, so "short1" gets that error although the
// two also differ. An empty partner doesn't count as different, and leaving an empty field changes
// nothing.
test.each<[string, string, PasswordField, string, string]>([
  ['short1', 'sunny2026', 'password', 'invvalid_pass', ''],
  ['sunny2026', 'rainy2026', 'password', 'Validate_pw.not_match', ''],
  ['sunny2026', 'rainy2026', 'again', '', 'Validate_pw.not_match'],
  ['sunny2026', '', 'password', '', ''],
  ['', '', 'again', '', ''],
])('"%s" and "%s": leaving %s gives the errors "%s" and "%s"', (one, other, name, ...errors) => {
  const { password, again } = blurPassword(typed(one, other), name);
  expect([password.error, again.error]).toEqual(errors);
});

test('two equal passwords are both valid, and with a checked ID the form is complete', () => {
  const differed = blurPassword(typed('sunny2026', 'rainy2026'), 'password');
  // The mismatch stood at the first password, but typing the same text into the second one removes
  // it there.
  const mended = typePassword(differed, 'again', 'sunny2026');
  const left = blurPassword(mended, 'again');
  expect([left.password.isValid, left.again.isValid]).toEqual([true, true]);
  expect(isComplete(left)).toBe(false);
  expect(isComplete(isFree(left, 'alice1'))).toBe(true);
  // The last field keeps the focus until the user presses the button.
  expect(isComplete(isFree(mended, 'alice1'))).toBe(true);
  // "sunny202" has no error yet, since its field was not left. The form is incomplete because
  // isComplete compares the two values itself.
  expect(isComplete(isFree(typePassword(mended, 'again', 'sunny202'), 'alice1'))).toBe(false);
});
