import { Image, type ScaledSize, useWindowDimensions } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { KycFilledButton } from '../components/KycButtons';
import { KycPage } from '../components/KycPage';
import type { KycFlow } from '../flow/useKycFlow';
import { kycTextStyles } from '../styles/kycTextStyles';
import { useUpload } from './useUpload';

/** Shows both sides of a card, and sends all photos. */
export function KycTwoSideReviewStep(flow: KycFlow) {
  const { t } = useTranslation();
  const styles = stylesFor(useWindowDimensions());
  const upload = useUpload(2, flow);
  const { imgFront, imgBack } = useAppSelector(({ kyc }) => kyc);
  return (
    <KycPage
      back={flow.back}
      stepKyc={3}
      footer={<KycFilledButton title={t('Submit')} onPress={upload} />}
    >
      <AppText accessibilityRole="header" style={kycTextStyles.h2}>
        {t('Identification')}
      </AppText>
      {[imgFront, imgBack].map(
        (photo) =>
          photo && <Image key={photo.name} source={{ uri: photo.uri }} style={styles.photo} />,
      )}
    </KycPage>
  );
}

const stylesFor = sizedStyles(({ width }: ScaledSize) => ({
  photo: { width: width - 60, height: 240, borderRadius: 20 },
}));
