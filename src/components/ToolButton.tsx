import { StyleSheet } from 'react-native';
import { colors } from '@/config/theme';
import { PressArea, type PressAreaProps } from './PressArea';

/** A small pill beside the title of a list. It reacts to touches a little around it, too. */
export const ToolButton = ({ style, ...area }: PressAreaProps) => (
  <PressArea hitSlop={SLOP} {...area} style={[styles.pill, style]} />
);

const SLOP = { top: 7, bottom: 7, left: 4, right: 4 };

const styles = StyleSheet.create({
  pill: {
    width: 45,
    height: 30,
    minHeight: 30,
    borderRadius: 20,
    backgroundColor: colors.line,
  },
});
