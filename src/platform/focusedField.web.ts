import type { FieldPlace } from './focusedField';

/** Finds the field that the user types in at the moment, if there is one. */
export function findFocusedField(tell: (place: FieldPlace | undefined) => void): void {
  const focused = document.activeElement;
  const isField = focused instanceof HTMLInputElement || focused instanceof HTMLTextAreaElement;
  tell(isField ? focused.getBoundingClientRect() : undefined);
}
