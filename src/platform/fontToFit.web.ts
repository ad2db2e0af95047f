import { type Ref, useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';

/** Smaller letters can't be read. */
const SMALLEST = 0.65;

/** Shrinks the letters of a text until it fits into its line, as a phone does. */
export function useFontToFit(isWanted = false): Ref<Text> | undefined {
  const text = useRef<Text>(null);
  useLayoutEffect(() => {
    const element: unknown = text.current;
    if (!isWanted || !(element instanceof HTMLElement)) return;
    const { style, clientWidth, scrollWidth } = element;
    if (scrollWidth <= clientWidth) return;
    const usual = style.fontSize;
    const share = Math.max(clientWidth / scrollWidth, SMALLEST);
    const shrunk = `${Math.floor(share * Number.parseFloat(getComputedStyle(element).fontSize))}px`;
    style.fontSize = shrunk;
    return () => {
      if (style.fontSize === shrunk) style.fontSize = usual;
    };
  });
  return text;
}
