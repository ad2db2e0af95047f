import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { InertViewProps } from './InertView';

/** Hidden from screen readers alone, the view could still be reached by the Tab key. */
export function InertView({ isInert, ...view }: InertViewProps) {
  const ref = useRef<View>(null);
  /** Gets the focus back when the view is reachable again. */
  const lastFocused = useRef<Element>(null);
  useLayoutEffect(() => {
    const element: unknown = ref.current;
    if (!(element instanceof HTMLElement)) return;
    if (isInert) lastFocused.current = document.activeElement;
    element.inert = isInert;
    if (isInert || !element.contains(lastFocused.current)) return;
    if (lastFocused.current instanceof HTMLElement)
      lastFocused.current.focus({ preventScroll: true });
    lastFocused.current = null;
  }, [isInert]);
  return <View ref={ref} {...view} aria-hidden={isInert} />;
}
