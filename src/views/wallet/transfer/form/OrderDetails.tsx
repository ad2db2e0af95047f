/*
 * Lists what is about to be sent: receiver, amount, note, fee and the balance that remains, with a
 * notice below that names the coin. The figures come ready from the order, except for the fee,
 * which is read from transferFee at each render.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { DECIMALS } from '@/config/generalConstants';
import { colors, radius, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { transferFee } from '@/rules/fees';
import { FigureRows } from '@/views/wallet/components/FigureRows';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';
import type { ShownOrder } from './useTransferForm';

/** All that the user confirms, to the last decimal. */
export function OrderDetails({ kind, order }: { kind: TransferKind; order: ShownOrder }) {
  const { t } = useTranslation();
  // Amount, fee and remaining balance all go through this one format, so the three can be compared
  // digit by digit. The coin's sign follows the number without a space.
  const exact = (value: number) => `${formatNumber(value, DECIMALS)}${kind.sign}`;
  const rows = [
    { label: 'ID', value: order.receiver },
    { label: t('amount'), value: exact(order.amount) },
    { label: t('Note'), value: order.memo },
    { label: t('fees'), value: exact(transferFee()) },
    { label: t('aBalance'), value: exact(order.after) },
  ];
  return (
    <>
      <View style={styles.rows}>
        <FigureRows testID="order" rows={rows} />
      </View>
      <AppText size="small" tone="quiet" style={styles.warning}>
        {t('pleaseMake', { coin: kind.sign })}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  rows: {
    marginVertical: spacing.block,
    paddingHorizontal: spacing.block,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  warning: { textAlign: 'center' },
});
