import { Image, type ScaledSize, useWindowDimensions } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { fontWeight } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { kycActionImages } from '../kycActionImages';
import { kycTextStyles } from '../styles/kycTextStyles';
import { splitHighlight } from './splitHighlight';

/** For a document with everything on one side. */
export function PassportInstruction() {
  const { t } = useTranslation();
  const styles = stylesFor(useWindowDimensions());
  const [before, highlight, after] = splitHighlight(t('please_upload_photo'));
  return (
    <>
      <AppText style={kycTextStyles.h2}>{t('1side')}</AppText>
      <AppText accessibilityRole="header" style={kycTextStyles.text18}>
        {t('idCard-Passport')}
      </AppText>
      <AppText style={[kycTextStyles.styleText, styles.centred]}>
        <AppText tone="coin" weight="strong">{`${t('very_important')} `}</AppText>
        {before}
        <AppText style={[kycTextStyles.primaryColor, styles.strong]}>{highlight}</AppText>
        {after}
      </AppText>
      <AppText style={[kycTextStyles.text18, kycTextStyles.primaryColor]}>{t('example')}</AppText>
      <Image source={kycActionImages.img1Side} style={styles.example} />
      <AppText style={[kycTextStyles.styleTextBold, styles.centred]}>{t('contentSide')}</AppText>
    </>
  );
}

/** For one of the two sides of a card. */
export function CardInstruction({ face }: { face: 'front' | 'back' }) {
  const { t } = useTranslation();
  const styles = stylesFor(useWindowDimensions());
  return (
    <>
      <AppText style={kycTextStyles.h2}>{`${t('step3')}: ${t(face)}`}</AppText>
      <AppText accessibilityRole="header" style={kycTextStyles.text18}>
        {t('Identification')}
      </AppText>
      <AppText style={[kycTextStyles.text18, kycTextStyles.primaryColor, styles.centred]}>
        {t('contentSide')}
      </AppText>
      <Image
        source={face === 'front' ? kycActionImages.imgFront : kycActionImages.imgBack}
        style={styles.example}
      />
      <AppText size="small" tone="coin" style={styles.note}>
        {t('stepSelfie3')}
      </AppText>
    </>
  );
}

const stylesFor = sizedStyles(({ width }: ScaledSize) => ({
  centred: { textAlign: 'center' },
  strong: { fontWeight: fontWeight.strong },
  example: { width: width - 24, height: ((width - 24) * 340) / 600 },
  note: { width: width / 1.5, textAlign: 'center' },
}));
