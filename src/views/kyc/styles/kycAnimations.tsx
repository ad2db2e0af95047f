import { type PropsWithChildren, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import type { AnimatedStyle, EasingCurve, Motion } from '@/platform/motion';

/*
 * Three wrappers that move what they wrap. For every number, 0 means the same as none given. A movement
 * that has begun doesn't start again when its props change.
 */

type Wrapper<Props> = PropsWithChildren<Props & { duration?: number }>;

const SLOWING: EasingCurve = [0, 0, 0.2, 1];

const move = (from: AnimatedStyle, to: AnimatedStyle, ms: number): Motion => ({
  steps: [{ from, to, ms, easing: SLOWING }],
});

export function KycFadeIn({ duration, children }: Wrapper<object>) {
  const [motion] = useState(() => move({ opacity: 0 }, {}, duration || 350));
  return <AnimatedView motion={motion}>{children}</AnimatedView>;
}

const AXES: Partial<Record<string, 'translateX' | 'translateY'>> = {
  horizontal: 'translateX',
  vertical: 'translateY',
};

interface Slide {
  /** How far from its place the content starts and ends. */
  from?: number;
  to?: number;
  direction?: 'horizontal' | 'vertical';
}

export function KycSlideIn({ from, to, direction, duration, children }: Wrapper<Slide>) {
  const axis = AXES[direction || 'horizontal'];
  const [motion] = useState(
    () => axis && move({ opacity: 0, [axis]: from || 15 }, { [axis]: to || 0 }, duration || 500),
  );
  return axis ? <AnimatedView motion={motion}>{children}</AnimatedView> : null;
}

interface Scale {
  /** Whether the content stands out. Without it, the content grows once and stays large. */
  active?: boolean;
  from?: number;
  to?: number;
}

/**
 * Content grows when it becomes active and shrinks back afterwards. From the third time on it jumps. The side
 * where reading begins stays in its place.
 */
export function KycScaleIn({ active = true, from, to, duration, children }: Wrapper<Scale>) {
  const { direction } = useTranslation();
  // Counts the changes of size, so an odd number means large.
  const [turn, setTurn] = useState(0);
  const isLarge = turn % 2 === 1;
  if (active !== isLarge) setTurn(turn + 1);

  const motion = useMemo(() => {
    const start = from || (isLarge || turn === 0 ? 1 : 1.2);
    const end = turn === 0 ? start : to || (isLarge ? 1.2 : 1);
    return move({ scale: turn > 2 ? end : start }, { scale: end }, duration || 250);
  }, [turn, isLarge, from, to, duration]);
  return (
    <AnimatedView motion={motion} style={fromStart[direction]}>
      {children}
    </AnimatedView>
  );
}

const fromStart = StyleSheet.create({
  ltr: { transformOrigin: 'left' },
  rtl: { transformOrigin: 'right' },
});
