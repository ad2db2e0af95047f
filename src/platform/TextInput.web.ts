import {
  type ComponentPropsWithRef,
  type ComponentRef,
  createElement,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { TextInput as BrowserInput, type TextInputProps } from 'react-native';
import { alignStart } from './alignText';

export type { TextInputProps };

type Field = ComponentRef<typeof BrowserInput> | null;

/**
 * React Native never calls `onEndEditing` in the browser. This input calls it when it loses the
 * focus, as on a phone. It also tells its `accessibilityHint` to screen readers.
 */
export function TextInput({
  ref,
  accessibilityHint,
  onBlur,
  onEndEditing,
  style,
  ...input
}: ComponentPropsWithRef<typeof BrowserInput>) {
  const field = useRef<Field>(null);
  useImperativeHandle<Field, Field>(ref, () => field.current);
  useLayoutEffect(() => {
    const element: unknown = field.current;
    if (element instanceof Element) element.ariaDescription = accessibilityHint ?? null;
  }, [accessibilityHint]);

  const blur: TextInputProps['onBlur'] = (event) => {
    onBlur?.(event);
    const left: unknown = event.target;
    const isField = left instanceof HTMLInputElement || left instanceof HTMLTextAreaElement;
    // The user has only switched to another window of the computer, so editing hasn't ended.
    if (!isField || left === document.activeElement) return;
    const nativeEvent = Object.assign(event.nativeEvent, { text: left.value });
    onEndEditing?.(Object.assign(event, { nativeEvent }));
  };
  // Hides the outline of the browser: the caret shows which field has the focus, as on a phone.
  const look = [alignStart, { outlineStyle: 'solid', outlineWidth: 0 } as const, style];
  return createElement(BrowserInput, { ...input, ref: field, style: look, onBlur: blur });
}
