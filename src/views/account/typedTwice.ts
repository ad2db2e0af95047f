import type { InputFieldState } from '@/components/IconTextInput';

/** The error is a text's key or a message of the service. */
export interface Field extends InputFieldState {
  error: string;
  isValid: boolean;
}

/** A value that a form asks for twice. */
export interface TypedTwice {
  first: Field;
  again: Field;
}

/** A field is judged only when the user leaves it. */
export const typing = (value: string): Field => ({ value, error: '', isValid: false });

export const judged = ({ value }: Field, error: string): Field => ({
  value,
  error,
  isValid: !error,
});

export const NOTHING_TYPED: TypedTwice = { first: typing(''), again: typing('') };

export const leaveAgain = ({ first, again }: TypedTwice, mismatch: string): TypedTwice => ({
  first,
  again: judged(again, again.value === first.value ? '' : mismatch),
});

/** The second field is compared anew, unless nothing stands in it yet. */
export function leaveFirst(fields: TypedTwice, error: string, mismatch: string): TypedTwice {
  const { again } = error || !fields.again.value ? fields : leaveAgain(fields, mismatch);
  return { first: judged(fields.first, error), again };
}
