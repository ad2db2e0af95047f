import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoverableViewProps } from './CoverableView';

/** The Tab key would still reach what is only hidden from screen readers. */
export function CoverableView({ isCovered, ...view }: CoverableViewProps) {
  const ref = useRef<View>(null);
  /** What had the focus when this was covered. The user comes back to it. */
  const left = useRef<Element>(null);
  useLayoutEffect(() => {
    const element: unknown = ref.current;
    if (!(element instanceof HTMLElement)) return;
    if (isCovered) left.current = document.activeElement;
    element.inert = isCovered;
    if (isCovered || !element.contains(left.current)) return;
    if (left.current instanceof HTMLElement) left.current.focus({ preventScroll: true });
    left.current = null;
  }, [isCovered]);
  return <View ref={ref} {...view} aria-hidden={isCovered} />;
}
