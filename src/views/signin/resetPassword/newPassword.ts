import { type InputFieldState, judged } from '@/components/FormInputField';
import { validatePassword } from '@/rules/passwordRules';

/** A new password, and the same once more. */
export interface NewPassword {
  password: InputFieldState;
  again: InputFieldState;
}

const MISMATCH = 'Validate_pw.not_match';

/** Judges the password as its field is left; a repetition that already stands there follows it. */
export function leavePassword({ password, again }: NewPassword): NewPassword {
  const matches = again.value === password.value;
  return {
    password: judged(password, validatePassword(password.value)),
    again: matches || again.value ? { value: again.value, error: '', isValid: matches } : again,
  };
}

/** Judges the repetition as its field is left. */
export function leaveAgain({ password, again }: NewPassword): NewPassword {
  if (!again.value) return { password, again };
  return { password, again: judged(again, again.value === password.value ? '' : MISMATCH) };
}
