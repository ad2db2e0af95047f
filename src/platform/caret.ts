import type { TextInputChangeEvent, TextInputChangeEventData } from 'react-native';

/** Where the caret stands in a field after a change. React Native's types don't know yet that the event tells it. */
export function caretAfter({ nativeEvent }: TextInputChangeEvent): number | undefined {
  const change: TextInputChangeEventData & { selection?: { end: number } } = nativeEvent;
  return change.selection?.end;
}
