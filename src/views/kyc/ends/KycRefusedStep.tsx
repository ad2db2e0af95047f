import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, fontSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { KycFilledButton } from '../components/KycButtons';
import { KycPage } from '../components/KycPage';
import { SHOTS } from '../flow/kycSteps';
import type { KycFlow } from '../flow/useKycFlow';
import { kycTextStyles } from '../styles/kycTextStyles';
import { KYC_REFUSAL_REASONS } from './refusalReasons';

/** Says why the last photos were refused, and begins again. */
export function KycRefusedStep({ next, back }: KycFlow) {
  const { t } = useTranslation();
  const reason = useAppSelector(({ kyc }) => kyc.getActionKyc?.reason) ?? 0;
  return (
    <KycPage
      back={back}
      footer={
        <KycFilledButton title={t('Re_Register_KYC')} onPress={() => next(SHOTS.action.first)} />
      }
    >
      <AppText style={[kycTextStyles.text18, kycTextStyles.primaryColor, styles.centred]}>
        {t('warning_RegisterKYC')}
      </AppText>
      <View style={styles.box}>
        <AppText accessibilityRole="header" style={kycTextStyles.h2}>
          {t('Reason')}
        </AppText>
        <AppText style={[kycTextStyles.styleText, styles.reason]}>
          {t(KYC_REFUSAL_REASONS[reason - 1] ?? 'error_reason')}
        </AppText>
      </View>
    </KycPage>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  box: {
    alignSelf: 'stretch',
    gap: spacing.block,
    padding: spacing.side,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
  reason: { fontSize: fontSize.heading, letterSpacing: 0, textAlign: 'center' },
});
