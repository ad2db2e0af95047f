import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './VectorAnimation';

/** Plays from the moment it is drawn, without end. The player loads with the first animation. */
export function VectorAnimation({ source, style }: VectorAnimationProps) {
  const frame = useRef<View>(null);

  useEffect(() => {
    let stop = () => {};
    let isShown = true;
    const play = async () => {
      const { default: player } = await import('lottie-web/build/player/lottie_light');
      const container: unknown = frame.current;
      if (!isShown || !(container instanceof Element)) return;
      // The player writes into the data that it is given.
      const animationData = structuredClone(source);
      const animation = player.loadAnimation({ container, animationData });
      stop = () => animation.destroy();
    };
    // Without the player its frame stays empty.
    play().catch(() => undefined);
    return () => {
      isShown = false;
      stop();
    };
  }, [source]);

  return <View ref={frame} style={style} />;
}
