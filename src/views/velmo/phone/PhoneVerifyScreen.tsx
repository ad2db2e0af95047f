import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { FormButtons } from '@/components/FormButtons';
import { HeaderImage } from '@/components/HeaderImage';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import picture from '@/views/velmo/static/phone-verify.png';
import { PhoneInput } from './PhoneInput';
import { phoneTexts } from './phoneTexts';
import { usePhoneVerification } from './usePhoneVerification';

/** Asks for the user's phone number, and has a code sent to it. */
export default function PhoneVerifyScreen() {
  const { t } = useTranslation();
  const { close, phone, submit } = usePhoneVerification();
  useHideToastOnLeave();
  useBackKey(() => {
    close();
    return true;
  });

  return (
    <View style={StyleSheet.absoluteFill}>
      <ScreenContainer>
        <BackHeader title={phoneTexts.Phone_Verification} testID="phoneVerify" />
        <HeaderImage image={picture} />
        <View style={styles.lines}>
          <AppText size="heading" weight="strong" style={styles.line}>
            {phoneTexts.Verify_01}
          </AppText>
          <AppText style={styles.line}>{phoneTexts.Verify_02}</AppText>
          <AppText tone="quiet" style={styles.line}>
            {phoneTexts.Verify_03}
          </AppText>
        </View>
        <PhoneInput {...phone} />
        <FormButtons
          leave={{ title: t('Cancel'), onPress: close }}
          submit={{ title: t('Send'), ...submit }}
        />
      </ScreenContainer>
      <LoadingModal isLoading={submit.busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: spacing.hair, margin: spacing.side, marginTop: 0 },
  line: { textAlign: 'center' },
});
