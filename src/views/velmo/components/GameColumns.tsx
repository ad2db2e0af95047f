import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface GameColumnsProps {
  /** How the columns share the width. */
  shares: readonly number[];
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A line of a table, with each child in the middle of its column. */
export const GameColumns = ({ shares, children, style }: GameColumnsProps) => (
  <View style={[styles.line, style]}>
    {Children.map(Children.toArray(children), (child, column) => (
      <View style={[styles.cell, { flexGrow: shares[column] }]}>{child}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  cell: { flexBasis: 0, minWidth: 0, alignItems: 'center', justifyContent: 'center' },
});
