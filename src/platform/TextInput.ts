import { type ComponentPropsWithRef, createElement } from 'react';
import { TextInput as PhoneInput, type TextInputProps } from 'react-native';

export type { TextInputProps };

/**
 * Android's screen reader tells the text of a field with its placeholder, but without its label. So the
 * label stands in for the placeholder.
 */
export const TextInput = (input: ComponentPropsWithRef<typeof PhoneInput>) =>
  createElement(PhoneInput, {
    ...input,
    placeholder: input.accessibilityLabel ?? input.placeholder,
  });
