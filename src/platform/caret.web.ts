import type { TextInputChangeEvent } from 'react-native';

/** Where the caret stands in a field after a change. */
export function caretAfter({ target }: TextInputChangeEvent): number | undefined {
  const field: unknown = target;
  return field instanceof HTMLInputElement ? (field.selectionEnd ?? undefined) : undefined;
}
