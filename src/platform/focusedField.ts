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
  // `measureInWindow` counts from below the status bar, though the app draws behind it.
  if (field) field.measure((_x, _y, _width, height, _pageX, pageY) => tell({ top: pageY, height }));
  else tell(undefined);
}
