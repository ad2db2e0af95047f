import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { phoneErrorText, submitPhoneNumber } from '@/api/phoneOtpApi';
import { sendCode } from '@/api/smsCodeAuth';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { FormButtons } from '@/components/FormButtons';
import { HeaderImage } from '@/components/HeaderImage';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useTask } from '@/components/useTask';
import { PHONE_CODE_OVERLAY, PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import { spacing } from '@/config/theme';
import { answerOf, isRefusal, showRequestError } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import { internationalNumber } from '@/rules/phoneNumber';
import { useAppDispatch } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { useSession } from '@/store/useSession';
import picture from '@/views/velmo/static/phone-verify.png';
import { PhoneInput } from './PhoneInput';
import { phoneTexts } from './phoneTexts';

/** Asks for the user's phone number, and has a code sent to it. */
export default function PhoneVerifyScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const [typed, setTyped] = useState('');
  const [countryCode, setCountryCode] = useState('KR');
  /** The service would refuse this number again. */
  const [refused, setRefused] = useState<string>();
  const { busy, start } = useTask();
  const number = internationalNumber(typed, countryCode);

  const close = () => dispatch(gameActions.closeScreen({ name: PHONE_VERIFY_OVERLAY }));
  useBackKey(() => {
    close();
    return true;
  });

  const send = async () => {
    if (!number) return;
    const registered = await submitPhoneNumber(userId, token, number, countryCode);
    if ('error' in registered) return fail(number, registered.error);
    const sent = await sendCode(number);
    if (!sent.success) return fail(number, sent.throwErr);
    const { verificationId } = sent;
    dispatch(
      gameActions.showScreen({
        name: PHONE_CODE_OVERLAY,
        data: { verificationId, formatPhoneNumber: number, countryCode },
        close: PHONE_VERIFY_OVERLAY,
      }),
    );
  };

  const fail = (phone: string, error: unknown) => {
    const { status } = answerOf(error) ?? {};
    if (status === undefined || status === 401) showRequestError(dispatch, error);
    else showMessage(dispatch, phoneErrorText(error));
    if (isRefusal(error)) setRefused(phone);
  };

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
        <PhoneInput
          number={typed}
          onChangeNumber={setTyped}
          country={countryCode}
          onChangeCountry={setCountryCode}
        />
        <FormButtons
          leave={{ title: t('Cancel'), onPress: close }}
          submit={{
            title: t('Send'),
            onPress: () => start(send),
            ready: number !== undefined && number !== refused,
            busy,
          }}
        />
      </ScreenContainer>
      <LoadingModal isLoading={busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: spacing.hair, margin: spacing.side, marginTop: 0 },
  line: { textAlign: 'center' },
});
