import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useLottiePlay } from './lottiePlay';

export interface PictureAnimationProps {
  /** The content of an animation's JSON file. */
  source: AnimationObject;
  /** The folder with its pictures, among the files that are packaged with the app. */
  folder: string;
  style?: StyleProp<ViewStyle>;
}

/** Loads an animation that will be shown soon. On a phone its pictures are there already. */
export const preloadPictures = (_: AnimationObject): void => undefined;

/** A Lottie animation that moves pictures. It plays in a loop as soon as it is drawn. */
export const PictureAnimation = ({ source, folder, style }: PictureAnimationProps) => (
  <LottieView
    source={source}
    imageAssetsFolder={folder}
    {...useLottiePlay()}
    resizeMode="contain"
    style={style}
  />
);
