import type { Ref } from 'react';
import type { Text } from 'react-native';

/** A phone shrinks the letters of a text with `adjustsFontSizeToFit` by itself. */
export const useFontToFit = (_isWanted = false): Ref<Text> | undefined => undefined;
