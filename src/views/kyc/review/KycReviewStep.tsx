import { Image, type ScaledSize, useWindowDimensions, View } from 'react-native';
import { AnnouncedText } from '@/components/AnnouncedText';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { documentHeight } from '../camera/DocumentFrame';
import { KycFilledButton, KycOutlineButton } from '../components/KycButtons';
import { KycPage } from '../components/KycPage';
import { SHOTS, type ShotName } from '../flow/kycSteps';
import type { KycFlow } from '../flow/useKycFlow';
import { kycTextStyles } from '../styles/kycTextStyles';
import { useUpload } from './useUpload';

/** Shows a photo, which the user accepts or takes again. A document with one side is also sent here. */
export function KycReviewStep({ shot, ...flow }: KycFlow & { shot: ShotName }) {
  const { t } = useTranslation();
  const styles = stylesFor(useWindowDimensions());
  const upload = useUpload(1, flow);
  const { stepKyc, photo } = SHOTS[shot];
  const uri = useAppSelector(({ kyc }) => kyc[photo]?.uri);
  const isLast = shot === 'oneSide';
  const titles: Record<ShotName, string> = {
    action: `${t('Step')} 1`,
    selfie: `${t('Step')} 2`,
    oneSide: t('1side'),
    cardFront: `${t('Identification')}: ${t('front')}`,
    cardBack: `${t('Identification')}: ${t('back')}`,
  };
  return (
    <KycPage
      stepKyc={stepKyc}
      footer={
        <>
          <KycOutlineButton title={t('No')} onPress={flow.back} />
          <KycFilledButton
            title={isLast ? t('Submit') : t('Yes')}
            onPress={isLast ? upload : () => flow.next()}
          />
        </>
      }
    >
      <AppText accessibilityRole="header" style={kycTextStyles.h2}>
        {titles[shot]}
      </AppText>
      {uri && (
        <>
          {stepKyc === 3 ? (
            <View style={styles.document}>
              <Image source={{ uri }} style={styles.turned} />
            </View>
          ) : (
            <Image source={{ uri }} style={styles.person} />
          )}
          <AnnouncedText style={kycTextStyles.styleText}>{t('checkImg')}</AnnouncedText>
        </>
      )}
    </KycPage>
  );
}

const stylesFor = sizedStyles((window: ScaledSize) => {
  const { width, height } = window;
  return {
    // Fills what the texts leave free. All of the photo shows, or nobody would see whether the card is in it.
    person: {
      flexGrow: 1,
      height: 240,
      width,
      maxHeight: height * 0.65,
      marginHorizontal: -spacing.side,
      resizeMode: 'contain',
    },
    // Stands as the camera has framed it.
    document: {
      width,
      height: documentHeight(window),
      alignItems: 'center',
      justifyContent: 'center',
    },
    turned: {
      width: documentHeight(window),
      height: width * 0.75,
      borderRadius: 20,
      transform: [{ rotate: '-90deg' }],
    },
  };
});
