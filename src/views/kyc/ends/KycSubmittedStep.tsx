import { AppText } from '@/components/AppText';
import { useTranslation } from '@/locales/useTranslation';
import { KycFilledButton } from '../components/KycButtons';
import { KycPage } from '../components/KycPage';
import { KycTitle } from '../components/KycTitle';
import type { KycFlow } from '../flow/useKycFlow';
import { kycTextStyles } from '../styles/kycTextStyles';

/** Says that the photos have arrived, and what happens next. */
export function KycSubmittedStep({ leave }: KycFlow) {
  const { t } = useTranslation();
  return (
    <KycPage foot={<KycFilledButton title={t('Ok')} onPress={leave} />}>
      <KycTitle />
      <AppText style={kycTextStyles.styleText}>{t('successKyc')}</AppText>
    </KycPage>
  );
}
