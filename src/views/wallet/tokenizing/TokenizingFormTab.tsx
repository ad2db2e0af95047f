import type { TokenizingCoin, WalletAddressRecord } from '@/api/contract/tokenizingRoutes';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { SectionSpinner } from '@/components/LoadingSpinner';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { TokenizePasswordPopup } from './address/TokenizePasswordPopup';
import { WalletAddressInfo } from './address/WalletAddressInfo';
import { WalletAddressPopup } from './address/WalletAddressPopup';
import { TokenizeAmountForm } from './amount/TokenizeAmountForm';
import { FormPage } from './FormPage';
import { useTokenizingStep } from './useTokenizingStep';

interface TokenizingFormTabProps {
  tokenizeSuccess: (coin: TokenizingCoin) => void;
}

/** First the user registers an outside address, then the service checks it, then the user tokenizes. */
export function TokenizingFormTab({ tokenizeSuccess }: TokenizingFormTabProps) {
  const { t } = useTranslation();
  const { answer: step, failure, refresh, set: change } = useTokenizingStep();
  const dispatch = useAppDispatch();
  if (!step) {
    if (!failure) return <SectionSpinner />;
    return (
      <FormPage>
        <AppButton
          title={t('sKovaBiometricsTry')}
          type={BUTTON_TYPE.submit}
          size="page"
          onPress={() => refresh().catch((error) => showRequestError(dispatch, error))}
        />
      </FormPage>
    );
  }
  if (step.status === 'START') {
    const verifySuccess = (wallet: WalletAddressRecord) => change({ status: 'REGISTED', wallet });
    return <TokenizePasswordPopup verifySuccess={verifySuccess} />;
  }
  if (step.status === 'TOKENIZING') {
    return <TokenizeAmountForm step={step} reload={refresh} tokenizeSuccess={tokenizeSuccess} />;
  }
  return step.wallet.state === 'WAITING' ? (
    <WalletAddressPopup wallet={step.wallet} resetSuccess={() => change({ status: 'START' })} />
  ) : (
    <WalletAddressInfo wallet={step.wallet} />
  );
}
