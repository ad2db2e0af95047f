import { useEffect, useMemo } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { type AnimatedStyle, DEFAULT_STYLE, type Motion, stepsOf } from './motion';
import { useAllowedMotion } from './reducedMotion';

export interface AnimatedViewProps extends ViewProps {
  /** Each new object starts a new animation. Without one, the view stands still. */
  motion?: Motion;
}

/** An animated view. No script runs for its frames, so it stays smooth while the app works. */
export function AnimatedView({ motion: wanted, style, ...view }: AnimatedViewProps) {
  const motion = useAllowedMotion(wanted);
  const movement = useMemo(() => motion && prepare(motion), [motion]);

  useEffect(() => {
    movement?.run.start();
    return () => movement?.run.stop();
  }, [movement]);

  return <Animated.View {...view} style={[style, movement?.look]} />;
}

function prepare(motion: Motion) {
  const steps = stepsOf(motion);
  // Counts the steps: from 0 to 1 the first one runs, from 1 to 2 the second.
  const progress = new Animated.Value(0);
  const runs = steps.map(({ ms, easing }, at) =>
    Animated.timing(progress, {
      toValue: at + 1,
      duration: ms,
      easing: easing ? Easing.bezier(...easing) : Easing.linear,
      useNativeDriver: true,
    }),
  );
  // Only a single step can repeat without script.
  const [first, second] = runs;
  const run = first && !second ? first : Animated.sequence(runs);
  const animated = (part: keyof AnimatedStyle) =>
    progress.interpolate({
      inputRange: steps.flatMap((_, at) => [at, at + 1]),
      outputRange: steps.flatMap(({ from, to }) => [
        from[part] ?? DEFAULT_STYLE[part],
        to[part] ?? DEFAULT_STYLE[part],
      ]),
    });
  return {
    run: 'repeats' in motion ? Animated.loop(run) : run,
    look: {
      opacity: animated('opacity'),
      transform: [
        { translateX: animated('translateX') },
        { translateY: animated('translateY') },
        { scale: animated('scale') },
      ],
    },
  };
}
