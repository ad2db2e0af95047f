import { StyleSheet } from 'react-native';
import { colors, radius } from '@/config/theme';
import { PressArea, type PressAreaProps } from './PressArea';

/** A small pill beside the title of a list. */
export const ToolButton = ({ style, ...area }: PressAreaProps) => (
  <PressArea {...area} style={[styles.pill, style]} />
);

const styles = StyleSheet.create({
  pill: {
    width: 45,
    height: 30,
    minHeight: 30,
    borderRadius: radius.full,
    backgroundColor: colors.line,
  },
});
