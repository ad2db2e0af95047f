import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { AnimatedViewProps } from './AnimatedView';
import { type AnimatedStyle, DEFAULT_STYLE, type Motion, stepsOf } from './motion';
import { useAllowedMotion } from './reducedMotion';

/**
 * An animated view. No script runs for its frames, so it stays smooth while the app works. All steps make one
 * animation: the browser waits for the app's script before it begins another.
 */
export function AnimatedView({ motion: wanted, style, ...view }: AnimatedViewProps) {
  const motion = useAllowedMotion(wanted);
  const frame = useRef<View>(null);

  useLayoutEffect(() => {
    const element: unknown = frame.current;
    if (!motion || !(element instanceof Element)) return;
    const animation = element.animate(keyframesOf(motion), {
      duration: durationOf(motion),
      iterations: 'repeats' in motion ? Number.POSITIVE_INFINITY : 1,
      fill: 'forwards',
    });
    return () => animation.cancel();
  }, [motion]);

  return <View ref={frame} {...view} style={style} />;
}

const durationOf = (motion: Motion) => stepsOf(motion).reduce((sum, { ms }) => sum + ms, 0);

function keyframesOf(motion: Motion): Keyframe[] {
  const duration = durationOf(motion);
  let passed = 0;
  return stepsOf(motion).flatMap(({ from, to, ms, easing }) => {
    const offset = passed / duration;
    passed += ms;
    return [
      { ...cssOf(from), offset, easing: easing ? `cubic-bezier(${easing})` : 'linear' },
      { ...cssOf(to), offset: passed / duration },
    ];
  });
}

function cssOf(look: AnimatedStyle) {
  const { translateX, translateY, scale, opacity } = { ...DEFAULT_STYLE, ...look };
  return { opacity, transform: `translate(${translateX}px, ${translateY}px) scale(${scale})` };
}
