import { EMPTY_FIELD, type InputFieldState, judged } from './fieldState';

/** A value that a form asks for twice, so that a typing error is noticed. */
export interface TypedTwice {
  first: InputFieldState;
  again: InputFieldState;
}

export const NOTHING_TYPED: TypedTwice = { first: EMPTY_FIELD, again: EMPTY_FIELD };

/**
 * The user leaves the second field. `mismatch` is the key of the text that tells of a difference; an
 * empty one refuses the second value without a message.
 */
export function leaveAgain({ first, again }: TypedTwice, mismatch: string): TypedTwice {
  const isValid = again.value === first.value;
  return { first, again: { value: again.value, error: isValid ? '' : mismatch, isValid } };
}

/** The user leaves the first field. What already stands in the second is compared with it anew. */
export function leaveFirst(fields: TypedTwice, error: string, mismatch: string): TypedTwice {
  const { again } = error || !fields.again.value ? fields : leaveAgain(fields, mismatch);
  return { first: judged(fields.first, error), again };
}
