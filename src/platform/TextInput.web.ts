import { type ComponentProps, createElement } from 'react';
import { TextInput as BrowserInput, type TextInputProps } from 'react-native';

export type { TextInputProps };

/** The browser's input never says that editing has ended; a phone's does whenever it loses focus. */
export function TextInput({ onBlur, onEndEditing, ...input }: ComponentProps<typeof BrowserInput>) {
  const leave: TextInputProps['onBlur'] = (event) => {
    onBlur?.(event);
    const field: unknown = event.target;
    const isField = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
    // While another window is in front, the field keeps its place here.
    if (!isField || field === document.activeElement) return;
    const nativeEvent = Object.assign(event.nativeEvent, { text: field.value });
    onEndEditing?.(Object.assign(event, { nativeEvent }));
  };
  return createElement(BrowserInput, { ...input, onBlur: leave });
}
