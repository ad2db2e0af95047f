import { passwordError } from '@/rules/passwordRules';
import { checkedField, EMPTY_FIELD, type InputFieldState } from './fieldState';

/** An e-mail address or a password that a form asks for twice, so that a typing error is noticed. */
export interface ConfirmedField {
  first: InputFieldState;
  confirmation: InputFieldState;
}

export const EMPTY_CONFIRMED_FIELD: ConfirmedField = {
  first: EMPTY_FIELD,
  confirmation: EMPTY_FIELD,
};

/**
 * For the second field's `onBlur`. `mismatch` is the key of the text for a difference. With an empty one a
 * different value isn't valid, but gets no error.
 */
export function blurConfirmation(
  { first, confirmation }: ConfirmedField,
  mismatch: string,
): ConfirmedField {
  const isValid = confirmation.value === first.value;
  return {
    first,
    confirmation: { value: confirmation.value, error: isValid ? '' : mismatch, isValid },
  };
}

/** For the first field's `onBlur`. If the second has a value, it is compared again. */
export function blurFirst(fields: ConfirmedField, error: string, mismatch: string): ConfirmedField {
  const { confirmation } =
    error || !fields.confirmation.value ? fields : blurConfirmation(fields, mismatch);
  return { first: checkedField(fields.first, error), confirmation };
}

/**
 * Whether the form can be sent with this new password. It goes by the values, since nothing has checked the
 * focused field yet: its button would otherwise take a press to leave that field, and a second one to send.
 */
export const isPasswordConfirmed = ({ first, confirmation }: ConfirmedField): boolean =>
  !passwordError(first.value) && confirmation.value === first.value;
