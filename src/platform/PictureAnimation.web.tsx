import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { showScene } from './browser/pictureScene';
import type { PictureAnimationProps } from './PictureAnimation';
import { useReducedMotion } from './reducedMotion';

export { preloadScene as preloadPictures } from './browser/pictureScene';

/** An animation that moves pictures. It plays in a loop as soon as it is drawn. */
export function PictureAnimation({ source, style }: PictureAnimationProps) {
  const frame = useRef<View>(null);
  const isStill = useReducedMotion();

  useEffect(() => {
    const container: unknown = frame.current;
    return container instanceof Element ? showScene(container, source, isStill) : undefined;
  }, [source, isStill]);

  return <View ref={frame} style={style} />;
}
