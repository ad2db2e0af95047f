import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { MovingViewProps } from './MovingView';
import { type Look, STILL } from './motion';

/** Moves without script on each frame, so that it stays smooth while the app works. */
export function MovingView({ motion, style, ...view }: MovingViewProps) {
  const frame = useRef<View>(null);

  useLayoutEffect(() => {
    const element: unknown = frame.current;
    if (!motion || !(element instanceof Element)) return;
    let delay = 0;
    const running = motion.steps.map(({ from, to, ms, curve }, at) => {
      const isLast = at === motion.steps.length - 1;
      const animation = element.animate([cssOf(from), cssOf(to)], {
        delay,
        duration: ms,
        easing: curve ? `cubic-bezier(${curve})` : 'linear',
        iterations: isLast && motion.isEndless ? Number.POSITIVE_INFINITY : 1,
        fill: 'forwards',
      });
      delay += ms;
      return animation;
    });
    return () => {
      for (const animation of running) animation.cancel();
    };
  }, [motion]);

  return <View ref={frame} {...view} style={style} />;
}

const cssOf = ({
  translateY = STILL.translateY,
  scale = STILL.scale,
  opacity = STILL.opacity,
}: Look) => ({ opacity, transform: `translateY(${translateY}px) scale(${scale})` });
