import { type ComponentProps, createElement } from 'react';
import { TextInput as BrowserInput, type TextInputProps } from 'react-native';
import { alignStart } from './alignText';

export type { TextInputProps };

/**
 * React Native never calls `onEndEditing` in the browser. This input calls it when it loses the
 * focus, as on a phone.
 */
export function TextInput({
  onBlur,
  onEndEditing,
  style,
  ...input
}: ComponentProps<typeof BrowserInput>) {
  const blur: TextInputProps['onBlur'] = (event) => {
    onBlur?.(event);
    const field: unknown = event.target;
    const isField = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
    // The user has only switched to another window of the computer, so editing hasn't ended.
    if (!isField || field === document.activeElement) return;
    const nativeEvent = Object.assign(event.nativeEvent, { text: field.value });
    onEndEditing?.(Object.assign(event, { nativeEvent }));
  };
  // Hides the outline of the browser: the caret shows which field has the focus, as on a phone.
  const look = [alignStart, { outlineStyle: 'solid', outlineWidth: 0 } as const, style];
  return createElement(BrowserInput, { ...input, style: look, onBlur: blur });
}
