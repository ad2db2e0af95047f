import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useLottiePlay } from './lottiePlay';

export interface VectorAnimationProps {
  /** The content of an animation's JSON file. */
  source: AnimationObject;
  style?: StyleProp<ViewStyle>;
}

/** A Lottie animation of vector shapes. It plays in a loop as soon as it is drawn. */
export const VectorAnimation = ({ source, style }: VectorAnimationProps) => (
  <LottieView source={source} {...useLottiePlay()} resizeMode="contain" style={style} />
);
