import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, fontSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { kycActionImages } from '../kycActionImages';
import { kycTextStyles } from '../styles/kycTextStyles';

const TIPS = ['stepSelfie1', 'stepSelfie2', 'stepSelfie3'] as const;

export function SelfieInstruction() {
  const { t } = useTranslation();
  return (
    <>
      <AppText style={kycTextStyles.h2}>{`${t('Step')} 2`}</AppText>
      <AppText accessibilityRole="header" style={kycTextStyles.h2}>
        {t('selfieID')}
      </AppText>
      <AppText style={[kycTextStyles.styleTextBold, kycTextStyles.primaryColor]}>
        {t('becareful')}
      </AppText>
      <Image source={kycActionImages.imgSelfie} style={styles.example} />
      <View style={styles.tips}>
        {TIPS.map((tip, at) => (
          <View key={tip} style={[kycTextStyles.flexRow, styles.tip]}>
            <View style={styles.badge}>
              <AppText maxFontSizeMultiplier={1} style={styles.number}>
                {at + 1}
              </AppText>
            </View>
            <AppText style={[kycTextStyles.styleText, styles.text]}>{t(tip)}</AppText>
          </View>
        ))}
      </View>
      <AppText size="small" tone="quiet">
        {t('contentSelfie')}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  example: { width: 200, height: 200 },
  tips: { alignSelf: 'stretch', gap: spacing.small },
  tip: { gap: spacing.medium },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.firstPlace,
  },
  number: { fontSize: fontSize.heading, lineHeight: 24 },
  text: { flexShrink: 1 },
});
