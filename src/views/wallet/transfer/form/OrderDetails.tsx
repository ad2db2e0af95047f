import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { DECIMALS, FEES } from '@/config/generalConstants';
import { colors, fontSize, radius, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';
import type { ShownOrder } from './useTransferForm';

/** All that the user confirms, to the last decimal. */
export function OrderDetails({ kind, order }: { kind: TransferKind; order: ShownOrder }) {
  const { t } = useTranslation();
  const exact = (value: number) => `${formatNumber(value, DECIMALS)}${kind.gap}${kind.sign}`;
  const rows = [
    ['ID', order.receiver],
    [t('amount'), exact(order.amount)],
    [t('Note'), order.memo],
    [t('fees'), exact(FEES)],
    [t('aBalance'), exact(order.after)],
  ];
  return (
    <>
      <View testID="order" style={styles.rows}>
        {rows.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <AppText tone="quiet" style={styles.label}>
              {label}:
            </AppText>
            <AppText weight="strong" style={styles.value}>
              {value}
            </AppText>
          </View>
        ))}
      </View>
      <AppText size="small" tone="quiet">
        {t('pleaseMake', { coin: kind.sign })}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  rows: {
    gap: spacing.small,
    marginVertical: spacing.block,
    padding: spacing.block,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  row: { flexDirection: 'row' },
  label: { width: 115, fontSize: fontSize.body },
  value: { flex: 1, fontSize: fontSize.body },
});
