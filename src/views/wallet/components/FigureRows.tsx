import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, spacing } from '@/config/theme';
import { alignEnd } from '@/platform/alignText';

interface FigureRow {
  label: string;
  value: string;
  /** A balance that would fall below zero. */
  isShort?: boolean;
  /** From last time, until the new value comes. */
  isOld?: boolean;
  /** Of the value. */
  testID?: string;
}

interface FigureRowsProps {
  rows: readonly FigureRow[];
  testID?: string;
}

function toneOf({ isShort, isOld }: FigureRow) {
  if (isOld) return 'quiet';
  return isShort ? 'danger' : 'text';
}

/** Quiet labels, each with its value at the end of the line. */
export const FigureRows = ({ rows, testID }: FigureRowsProps) => (
  <View testID={testID}>
    {rows.map((row, index) => (
      <View key={row.label} accessible style={[styles.row, index > 0 && styles.further]}>
        <AppText tone="quiet">{row.label}</AppText>
        <AppText
          testID={row.testID}
          aria-busy={row.isOld}
          size="body"
          weight="strong"
          tone={toneOf(row)}
          style={styles.value}
        >
          {row.value}
        </AppText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  // With large texts a long value gets a line of its own.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: spacing.medium,
    minHeight: 42,
    paddingVertical: spacing.small,
  },
  further: { borderTopWidth: 1, borderTopColor: colors.line },
  value: { ...alignEnd, flexShrink: 1, marginStart: 'auto' },
});
