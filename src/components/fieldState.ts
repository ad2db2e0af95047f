/** One field of a form, as its page holds it. */
export interface InputFieldState {
  value: string;
  /** What is wrong: the key of a text, or a message of the service. Empty if nothing is. */
  error: string;
  /** True only once the page's rule has accepted the value. */
  isValid: boolean;
}

/** A text that is still being typed: it is checked when the user leaves the field. */
export const typing = (value: string): InputFieldState => ({ value, error: '', isValid: false });

export const EMPTY_FIELD = typing('');

/** The field after its check; without an error the value is accepted. */
export const checkedField = ({ value }: InputFieldState, error = ''): InputFieldState => ({
  value,
  error,
  isValid: !error,
});
