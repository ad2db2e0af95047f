import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { MovingViewProps } from './MovingView';
import { type Look, type Motion, STILL, stepsOf } from './motion';

/**
 * Moves without script on each frame, so that it stays smooth while the app works. All steps make one
 * animation: the browser waits for the app's script before it begins another.
 */
export function MovingView({ motion, style, ...view }: MovingViewProps) {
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
  return stepsOf(motion).flatMap(({ from, to, ms, curve }) => {
    const offset = passed / duration;
    passed += ms;
    return [
      { ...cssOf(from), offset, easing: curve ? `cubic-bezier(${curve})` : 'linear' },
      { ...cssOf(to), offset: passed / duration },
    ];
  });
}

function cssOf(look: Look) {
  const { translateX, translateY, scale, opacity } = { ...STILL, ...look };
  return { opacity, transform: `translate(${translateX}px, ${translateY}px) scale(${scale})` };
}
