import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** A value that runs from 0 to 1 once `isOn` turns true, and is 0 again when it turns false. */
export function useRun(isOn: boolean, duration: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOn) return;
    const easing = Easing.out(Easing.cubic);
    const run = Animated.timing(value, { toValue: 1, duration, easing, useNativeDriver: true });
    run.start();
    return () => {
      run.stop();
      value.setValue(0);
    };
  }, [isOn, duration, value]);
  return value;
}

/** What the value means on its way: a distance, a size or a share. */
export const between = (run: Animated.Value, from: number, to: number) =>
  run.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
