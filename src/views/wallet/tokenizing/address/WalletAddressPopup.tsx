import { useState } from 'react';
import type { WalletAddressRecord } from '@/api/contract/tokenizingRoutes';
import { tokenizingApi } from '@/api/tokenizingApi';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { LoadingModal } from '@/components/LoadingModal';
import { useTask } from '@/components/useTask';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { hideToast } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { FigureRows } from '@/views/wallet/components/FigureRows';
import { WalletConfirmDialog } from '@/views/wallet/components/WalletConfirmDialog';
import { CopyRow } from '@/views/wallet/tokenizing/CopyRow';
import { shortText } from '@/views/wallet/tokenizing/coins';
import { Card, FormPage } from '@/views/wallet/tokenizing/FormPage';

interface WalletAddressPopupProps {
  wallet: WalletAddressRecord;
  resetSuccess: () => void;
}

/** The address while the service checks it. Until it is registered, the user can take another one. */
export function WalletAddressPopup({ wallet, resetSuccess }: WalletAddressPopupProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const session = useSession();
  const [isConfirming, setIsConfirming] = useState(false);
  const { busy, start } = useTask();

  const reset = () => {
    // It may still say that the last attempt has failed.
    hideToast(dispatch);
    return tokenizingApi
      .resetWalletAddress(session)
      .then(resetSuccess, (error) => showRequestError(dispatch, error));
  };

  return (
    <FormPage>
      <Card>
        <FigureRows
          testID="addressState"
          rows={[
            { label: 'Address', value: shortText(wallet.address, 14) },
            { label: 'State', value: wallet.confirmed ? 'Confirmed' : 'Waiting for confirmation' },
          ]}
        />
        <CopyRow label="Confirmation code" value={wallet.code} />
        <AppText size="small" tone="quiet">
          Enter this code in your outside wallet to show that the address is yours. Once it is
          confirmed, open this page again later to tokenize.{' '}
          <AppText weight="strong" tone="coin">
            Never give the code to anybody else.
          </AppText>
        </AppText>
      </Card>
      <AppButton
        title={t('Reset')}
        type={BUTTON_TYPE.cancel}
        size="page"
        onPress={() => setIsConfirming(true)}
      />
      <WalletConfirmDialog
        isVisible={isConfirming}
        title="Reset address"
        message="Do you want to give up this address and register another one?"
        asksPassword={false}
        cancel={{ text: t('Cancel'), onPress: () => setIsConfirming(false) }}
        confirm={{
          text: t('Confirm'),
          onPress: () => {
            setIsConfirming(false);
            start(reset);
          },
        }}
      />
      <LoadingModal isLoading={busy} />
    </FormPage>
  );
}
