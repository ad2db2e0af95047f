/*
 * Shows the order that is about to be sent: what is given and what is received on the two sides of
 * an arrow, then the fee and a note. The form's state decides when the dialog is visible and
 * handles both buttons, and this code keeps no state. The amounts come ready with the order, while
 * the fee is worked out from it on rendering.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { DECIMALS } from '@/config/generalConstants';
import { colors, radius, spacing } from '@/config/theme';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { exchangeFee } from '@/rules/fees';
import becomes from '@/static/images_v2/exchange/becomes.png';
import { KindPicture } from '@/views/wallet/components/KindPicture';
import { WalletConfirmDialog } from '@/views/wallet/components/WalletConfirmDialog';
import { ExchangeArrow } from '@/views/wallet/exchange/ExchangeArrow';
import type { ExchangeFormState, ShownExchange } from './useExchangeForm';

/** Asks whether to carry out the exchange, with all figures to the last decimal. */
export function ExchangeConfirmation({ form: { confirmation } }: { form: ExchangeFormState }) {
  const { t } = useTranslation();
  // The order and the visibility are separate values. Without an order the dialog has no details,
  // so `Details` can count on getting one.
  const { order, isVisible, cancel, confirm } = confirmation;
  return (
    <WalletConfirmDialog
      isVisible={isVisible}
      title={t('tConfirm')}
      message={t('tDetails')}
      asksPassword={false}
      cancel={{ text: t('Cancel'), onPress: cancel }}
      confirm={{ text: t('Exchange'), onPress: confirm }}
    >
      {order && <Details order={order} />}
    </WalletConfirmDialog>
  );
}

function Details({ order }: { order: ShownExchange }) {
  const { t } = useTranslation();
  // The arrow has a label here, since no caption beside the two coins says which of them is given.
  return (
    <>
      <View testID="order" style={styles.box}>
        <View style={styles.row}>
          <Side kind={order.from} amount={order.amount} />
          <ExchangeArrow source={becomes} width={45} height={32} label={t('TO')} />
          <Side kind={order.to} amount={order.received} />
        </View>
        <AppText tone="quiet" style={styles.centred}>
          {t('fees')}: {exchangeFee(order)}
          {KOVA_SIGN}
        </AppText>
      </View>
      <AppText size="small" tone="quiet" style={styles.centred}>
        {t('exNote')}
      </AppText>
    </>
  );
}

/**
 * The number is nested in the outer text, so it can be bold and still wrap and centre together
 * with the name of the coin.
 */
const Side = ({ kind, amount }: { kind: string; amount: number }) => (
  <View style={styles.side}>
    <KindPicture kind={kind} size={40} />
    <AppText style={styles.centred}>
      <AppText weight="bold">{formatNumber(amount, DECIMALS)}</AppText> {kind}
    </AppText>
  </View>
);

/**
 * Both sides have `flex: 1` and thus the same width, which keeps the arrow in the middle however
 * long the amounts are.
 */
const styles = StyleSheet.create({
  box: {
    gap: spacing.block,
    marginVertical: spacing.block,
    padding: spacing.block,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, alignItems: 'center', gap: spacing.small },
  centred: { textAlign: 'center' },
});
