import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '@/components/AnnouncedText';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { colors, radius, spacing } from '@/config/theme';
import { useFeatureTexts } from '@/locales/featureTexts';
import { useTranslation } from '@/locales/useTranslation';
import { PENDING_PAYMENT_TEXTS } from './pendingPaymentTexts';

interface PendingPaymentNoticeProps {
  isChecking: boolean;
  check: () => void;
}

/** Takes the place of a form's button while a payment is pending: nobody knows whether it was made. */
export function PendingPaymentNotice({ isChecking, check }: PendingPaymentNoticeProps) {
  const { t } = useTranslation();
  const { title, explanation } = useFeatureTexts(PENDING_PAYMENT_TEXTS);
  return (
    <>
      <View style={styles.notice}>
        <AnnouncedText weight="strong">{title}</AnnouncedText>
        <AppText size="small" tone="quiet">
          {explanation}
        </AppText>
      </View>
      <AppButton
        title={t('update')}
        type={isChecking ? BUTTON_TYPE.disabled : BUTTON_TYPE.submit}
        size="page"
        onPress={check}
      />
    </>
  );
}

const styles = StyleSheet.create({
  notice: {
    gap: spacing.hair,
    padding: spacing.block,
    borderWidth: 1,
    borderRadius: radius.card,
    borderColor: colors.coin,
    backgroundColor: colors.card,
  },
});
