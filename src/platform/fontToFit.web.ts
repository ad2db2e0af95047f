import { type Ref, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { Text } from 'react-native';

/** Smaller letters can't be read. */
const SMALLEST = 0.65;

/** Shrinks the letters of a text until it fits into its line, as a phone does. */
export function useFontToFit(isWanted = false): Ref<Text> | undefined {
  const text = useRef<Text>(null);
  const [, fitAnew] = useState<FontFaceSet>();
  // Until our own font has loaded, the letters have other widths.
  useEffect(() => {
    if (isWanted && document.fonts.status === 'loading') document.fonts.ready.then(fitAnew);
  }, [isWanted]);
  useLayoutEffect(() => {
    const element: unknown = text.current;
    if (!isWanted || !(element instanceof HTMLElement)) return;
    const { style, clientWidth, scrollWidth } = element;
    if (scrollWidth <= clientWidth) return;
    const usual = style.fontSize;
    const full = Number.parseFloat(getComputedStyle(element).fontSize);
    let size = Math.floor(full * Math.max(clientWidth / scrollWidth, SMALLEST));
    style.fontSize = `${size}px`;
    // Where letters are as wide as whole pixels, those of the next smaller size may need the same room.
    while (element.scrollWidth > clientWidth && size - 1 >= full * SMALLEST) {
      size -= 1;
      style.fontSize = `${size}px`;
    }
    const shrunk = style.fontSize;
    return () => {
      if (style.fontSize === shrunk) style.fontSize = usual;
    };
  });
  return text;
}
