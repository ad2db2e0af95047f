import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, radius, spacing } from '@/config/theme';

interface CertificateFieldProps {
  title: string;
  /** May have several lines. */
  value?: string;
  /** Lines below the value, each with a label of its own. */
  dataField?: readonly { title: string; value: string | number }[];
}

/** What the certificate of a land says, on the map and in the game. */
export const CertificateTable = ({ fields }: { fields: readonly CertificateFieldProps[] }) => (
  <View style={styles.table}>
    {fields.map((field, index) => (
      <View key={field.title} style={[styles.row, index > 0 && styles.further]}>
        <CertificateField {...field} />
      </View>
    ))}
  </View>
);

const CertificateField = ({ title, value, dataField = [] }: CertificateFieldProps) => (
  <>
    <AppText tone="quiet">{title}</AppText>
    <View style={styles.values}>
      {value?.split('\n').map((line) => (
        <AppText key={line} selectable size="body" weight="strong">
          {line}
        </AppText>
      ))}
      {dataField.map((line) => (
        <AppText key={line.title} tone="quiet">
          {line.title}:{' '}
          <AppText selectable size="body" weight="strong">
            {line.value}
          </AppText>
        </AppText>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  table: {
    paddingHorizontal: spacing.block,
    borderRadius: radius.card,
    backgroundColor: colors.raised,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.block,
    minHeight: 56,
    paddingVertical: spacing.small,
  },
  further: { borderTopWidth: 1, borderTopColor: colors.line },
  values: { flex: 1, alignItems: 'flex-end', gap: spacing.hair },
});
