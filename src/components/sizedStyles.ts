import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/** Works something out once for all who ask with the same object, one after the other. */
export function onceFor<Given extends object, Result>(
  workOut: (given: Given) => Result,
): (given: Given) => Result {
  let last: { given: Given; result: Result } | undefined;
  return (given) => {
    if (last?.given !== given) last = { given, result: workOut(given) };
    return last.result;
  };
}

type AnyStyles = Readonly<Record<string, ViewStyle | TextStyle | ImageStyle>>;

/**
 * Styles that depend on the size of the window. A window changes while the app runs, when a phone is unfolded for
 * example, so the component asks for them with `useWindowDimensions()` or what is worked out from that.
 */
export const sizedStyles = <Sizes extends object, Styles extends StyleSheet.NamedStyles<Styles>>(
  // The second part of the result lets the type check find misspelled styles.
  make: (sizes: Sizes) => Styles & AnyStyles,
): ((sizes: Sizes) => Styles) => onceFor((sizes) => StyleSheet.create<Styles>(make(sizes)));
