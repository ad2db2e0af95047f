import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors } from '@/config/theme';
import { alignEnd } from '@/platform/alignText';

interface FigureRowsProps {
  rows: readonly (readonly [label: string, value: string])[];
  testID?: string;
}

/** Quiet labels, each with its value at the end of the line. */
export const FigureRows = ({ rows, testID }: FigureRowsProps) => (
  <View testID={testID}>
    {rows.map(([label, value], index) => (
      <View key={label} style={[styles.row, index > 0 && styles.further]}>
        <AppText size="small" tone="quiet">
          {label}
        </AppText>
        <AppText weight="strong" style={styles.value}>
          {value}
        </AppText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    minHeight: 38,
  },
  further: { borderTopWidth: 1, borderTopColor: colors.line },
  value: { ...alignEnd, flexShrink: 1 },
});
