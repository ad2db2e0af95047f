import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { divideAmount } from '@/rules/tokenizing';
import { FigureRows } from '@/views/wallet/components/FigureRows';
import { WalletConfirmDialog } from '@/views/wallet/components/WalletConfirmDialog';
import { coinAmount, feeLabel } from '@/views/wallet/tokenizing/coins';
import type { ShownRequest, TokenizeFormState } from './useTokenizeForm';

/** Shows all that the user confirms, to the last decimal. */
export function TokenizeConfirmation({
  request,
  isVisible,
  cancel,
  confirm,
}: TokenizeFormState['confirmation']) {
  const { t } = useTranslation();
  return (
    <WalletConfirmDialog
      isVisible={isVisible}
      title="Tokenize"
      message="Do you want to turn this amount into tokens?"
      cancel={{ text: t('Cancel'), onPress: cancel }}
      confirm={{ text: t('Confirm'), onPress: confirm }}
    >
      {request && <Details request={request} />}
    </WalletConfirmDialog>
  );
}

function Details({ request: { coin, amount, after, address } }: { request: ShownRequest }) {
  const { t } = useTranslation();
  const { fee, received } = divideAmount(coin, amount);
  return (
    <>
      <FigureRows
        testID="request"
        rows={[
          { label: t('amount'), value: coinAmount(coin, amount) },
          { label: feeLabel(coin), value: coinAmount(coin, fee) },
          { label: 'You receive', value: coinAmount(coin, received) },
          { label: 'Balance afterwards', value: coinAmount(coin, after) },
        ]}
      />
      {/* The address is small enough for one line: its last letter alone on the next one is easily missed. */}
      <AppText size="small" tone="quiet" style={styles.address}>
        The tokens go to{' '}
        <AppText size="tiny" tone="quiet">
          {address}
        </AppText>
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({ address: { marginTop: spacing.small, textAlign: 'center' } });
