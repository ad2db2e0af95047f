import { TextInput } from 'react-native';

export interface FieldPlace {
  /** From the top of the window. */
  top: number;
  height: number;
}

/** Finds the field that the user types in at the moment, if there is one. */
export function findFocusedField(tell: (place: FieldPlace | undefined) => void): void {
  const field: ReturnType<typeof TextInput.State.currentlyFocusedInput> | null =
    TextInput.State.currentlyFocusedInput();
  if (field) field.measureInWindow((_left, top, _width, height) => tell({ top, height }));
  else tell(undefined);
}
