import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { STILL_PROGRESS } from './motion';
import { useReducedMotion } from './reducedMotion';
import type { VectorAnimationProps } from './VectorAnimation';

/** Plays in a loop as soon as it is drawn. The player's code loads with the first animation. */
export function VectorAnimation({ source, style }: VectorAnimationProps) {
  const frame = useRef<View>(null);
  const isStill = useReducedMotion();

  useEffect(() => {
    let stop = () => {};
    let isShown = true;
    const play = async () => {
      const { default: player } = await import('lottie-web/build/player/lottie_light');
      const container: unknown = frame.current;
      if (!isShown || !(container instanceof Element)) return;
      // The player changes the data that it plays, so it gets a copy.
      const animationData = structuredClone(source);
      const animation = player.loadAnimation({ container, animationData, autoplay: !isStill });
      if (isStill) animation.goToAndStop(STILL_PROGRESS * animation.totalFrames, true);
      stop = () => animation.destroy();
    };
    // If the player cannot be loaded, the place of the animation stays empty.
    play().catch(() => undefined);
    return () => {
      isShown = false;
      stop();
    };
  }, [source, isStill]);

  return <View ref={frame} style={style} />;
}
