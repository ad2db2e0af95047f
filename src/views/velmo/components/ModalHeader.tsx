/*
 * Draws a strip as wide as its parent, with a one-line title in its middle. The caller chooses
 * height and font size; colours and corners come from the theme.
 */
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/config/theme';
import { WindowTitle } from './WindowTitle';

interface ModalHeaderProps {
  title: string;
  height: number;
  fontSize: number;
}

/** The band with the title at the top of a window. */
export const ModalHeader = ({ title, height, fontSize }: ModalHeaderProps) => (
  <View style={[styles.header, { height }]}>
    <WindowTitle style={{ fontSize }}>{title}</WindowTitle>
  </View>
);

/**
 * The upper corners use `radius.window`, as the box of `GameModal` does, so both follow the same
 * curve.
 */
const styles = StyleSheet.create({
  header: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopStartRadius: radius.window,
    borderTopEndRadius: radius.window,
    backgroundColor: colors.raised,
  },
});
