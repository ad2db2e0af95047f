import { AppText } from '@/components/AppText';
import { HeaderImage } from '@/components/HeaderImage';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/sent-photos.png';
import { KycFilledButton } from '../components/KycButtons';
import { KycPage } from '../components/KycPage';
import { KycTitle } from '../components/KycTitle';
import type { KycFlow } from '../flow/useKycFlow';
import { kycTextStyles } from '../styles/kycTextStyles';

/** Says that the photos have arrived, and what happens next. */
export function KycSubmittedStep({ leave }: KycFlow) {
  const { t } = useTranslation();
  const [isDone, ...order] = t('successKyc').split('\n\n');
  return (
    <KycPage footer={<KycFilledButton title={t('Ok')} onPress={leave} />}>
      <HeaderImage image={picture} />
      <KycTitle />
      <AppText style={kycTextStyles.styleText}>
        {[isDone, t('last_upto_14_days'), ...order].join('\n\n')}
      </AppText>
    </KycPage>
  );
}
