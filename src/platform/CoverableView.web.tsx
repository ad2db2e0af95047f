import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoverableViewProps } from './CoverableView';

/** The Tab key would still reach what is only hidden from screen readers. */
export function CoverableView({ isCovered, ...view }: CoverableViewProps) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    const element: unknown = ref.current;
    if (!isCovered || !(element instanceof HTMLElement)) return;
    const before = document.activeElement;
    element.inert = true;
    return () => {
      element.inert = false;
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [isCovered]);
  return <View ref={ref} {...view} aria-hidden={isCovered} />;
}
