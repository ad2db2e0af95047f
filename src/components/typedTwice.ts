import { checkedField, EMPTY_FIELD, type InputFieldState } from './fieldState';

/** A value that a form asks for twice, so that a typing error is noticed. */
export interface TypedTwice {
  first: InputFieldState;
  again: InputFieldState;
}

export const NOTHING_TYPED: TypedTwice = { first: EMPTY_FIELD, again: EMPTY_FIELD };

/**
 * The user leaves the second field. `mismatch` is the key of the text for a difference. With an empty
 * one a different value isn't valid, but gets no error.
 */
export function leaveAgain({ first, again }: TypedTwice, mismatch: string): TypedTwice {
  const isValid = again.value === first.value;
  return { first, again: { value: again.value, error: isValid ? '' : mismatch, isValid } };
}

/** The user leaves the first field. If the second has a value, it is compared again. */
export function leaveFirst(fields: TypedTwice, error: string, mismatch: string): TypedTwice {
  const { again } = error || !fields.again.value ? fields : leaveAgain(fields, mismatch);
  return { first: checkedField(fields.first, error), again };
}
