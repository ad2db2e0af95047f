import { useState } from 'react';
import {
  Image,
  Pressable,
  type ScaledSize,
  ScrollView,
  useWindowDimensions,
  View,
} from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, controlSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { KycFilledButton } from '../components/KycButtons';
import { KycPage } from '../components/KycPage';
import { KycTitle } from '../components/KycTitle';
import type { KycFlow } from '../flow/useKycFlow';
import { kycActionImages } from '../kycActionImages';
import { kycTextStyles } from '../styles/kycTextStyles';

/** The terms, to which the user agrees before the first photo. */
export function KycTermsStep({ next, back }: KycFlow) {
  const { t } = useTranslation();
  const styles = stylesFor(useWindowDimensions());
  const [termsAgreed, setTermsAgreed] = useState(false);
  return (
    <KycPage
      back={back}
      // On a low phone the checkbox would be out of sight, and nothing would say why the button is disabled.
      footer={
        <View style={styles.footer}>
          <Pressable
            accessibilityRole="checkbox"
            aria-checked={termsAgreed}
            onPress={() => setTermsAgreed(!termsAgreed)}
            style={styles.agreement}
          >
            <Image
              source={termsAgreed ? kycActionImages.iconCheck : kycActionImages.iconUnCheck}
              style={styles.check}
            />
            <AppText style={[kycTextStyles.styleText, kycTextStyles.primaryColor, styles.label]}>
              {t('contentCheck')}
            </AppText>
          </Pressable>
          <KycFilledButton title={t('agree')} disabled={!termsAgreed} onPress={() => next()} />
        </View>
      }
    >
      <KycTitle />
      <AppText style={[kycTextStyles.styleText, styles.centred]}>{t('title')}</AppText>
      <AppText style={[kycTextStyles.text18, kycTextStyles.primaryColor]}>{t('h2Rules')}</AppText>
      <ScrollView
        nestedScrollEnabled
        style={styles.terms}
        contentContainerStyle={styles.termsContent}
      >
        <AppText style={kycTextStyles.styleText}>{t('contentRules').trim()}</AppText>
      </ScrollView>
    </KycPage>
  );
}

const stylesFor = sizedStyles(({ width }: ScaledSize) => ({
  centred: { textAlign: 'center' },
  // Fill what the rest leaves free. If that is too little to read them in, the page scrolls as well.
  terms: {
    flexGrow: 1,
    flexShrink: 0,
    height: 240,
    alignSelf: 'stretch',
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
  termsContent: { padding: spacing.block },
  footer: { alignItems: 'center', gap: spacing.block },
  agreement: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.small,
    minHeight: controlSize.touch,
  },
  check: { width: width / 20, height: width / 20 },
  label: { flexShrink: 1 },
}));
