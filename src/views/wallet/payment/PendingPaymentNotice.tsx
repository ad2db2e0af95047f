import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '@/components/AnnouncedText';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { colors, radius, spacing } from '@/config/theme';

interface PendingPaymentNoticeProps {
  /** Says which payment may have been made. */
  title: string;
  isChecking: boolean;
  check: () => void;
}

const MESSAGE =
  'No answer has come. The history will tell as soon as it can be refreshed; until then nothing is sent again.';

/** Takes the place of a form's button while a payment is pending: nobody knows whether it was made. */
export const PendingPaymentNotice = ({ title, isChecking, check }: PendingPaymentNoticeProps) => (
  <>
    <View style={styles.notice}>
      <AnnouncedText weight="strong">{title}</AnnouncedText>
      <AppText size="small" tone="quiet">
        {MESSAGE}
      </AppText>
    </View>
    <AppButton
      title="Refresh now"
      type={isChecking ? BUTTON_TYPE.disabled : BUTTON_TYPE.submit}
      size="page"
      onPress={check}
    />
  </>
);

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
