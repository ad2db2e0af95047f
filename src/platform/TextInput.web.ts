import { type ComponentProps, createElement } from 'react';
import { TextInput as BrowserInput, type TextInputProps } from 'react-native';
import { alignStart } from './alignStart';

export type { TextInputProps };

/** The browser's input never says that editing has ended; a phone's does whenever it loses focus. */
export function TextInput({
  onBlur,
  onEndEditing,
  style,
  ...input
}: ComponentProps<typeof BrowserInput>) {
  const leave: TextInputProps['onBlur'] = (event) => {
    onBlur?.(event);
    const field: unknown = event.target;
    const isField = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
    // While another window is in front, the field keeps its place here.
    if (!isField || field === document.activeElement) return;
    const nativeEvent = Object.assign(event.nativeEvent, { text: field.value });
    onEndEditing?.(Object.assign(event, { nativeEvent }));
  };
  // The caret shows which field is in use, as on a phone.
  const look = [alignStart, { outlineStyle: 'solid', outlineWidth: 0 } as const, style];
  return createElement(BrowserInput, { ...input, style: look, onBlur: leave });
}
