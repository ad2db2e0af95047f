import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { CODE_LENGTH, CodeInput } from '@/components/CodeInput';
import { HeaderImage } from '@/components/HeaderImage';
import { ScreenContainer } from '@/components/ScreenContainer';
import { TitleBlock } from '@/components/TitleBlock';
import { formatCountdown, useCodeCountdown } from '@/components/useCodeCountdown';
import { useTask } from '@/components/useTask';
import { useTimeout } from '@/components/useTimeout';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { failureText, refusalOf } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/header-rigister-email-2.png';
import { useAppDispatch } from '@/store';
import { FormButtons } from '@/views/account/FormButtons';
import { resetPassword } from '../passwordResetApi';

/** How long the good news stands before the sign-in page opens. */
const SHOWN_MS = 3000;

/** Puts the new password in force with the code that was mailed. */
export default function ResetCodePage({
  navigation,
  route: {
    params: { userId, email, password },
  },
}: NativeStackScreenProps<Routes, 'ResetCodePage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  /** Why the code as it stands can't be sent; another one may be. */
  const [note, setNote] = useState('');
  const [isExpired, setIsExpired] = useState(false);
  const [isReset, setIsReset] = useState(false);
  const { busy, start } = useTask();
  const seconds = useCodeCountdown();
  const { m, s } = formatCountdown(seconds);

  if (seconds === 0 && !isExpired) {
    setIsExpired(true);
    setNote('registers_time_out');
  }

  const openSignIn = () => navigation.popTo('SignInPage');
  useTimeout(openSignIn, isReset ? SHOWN_MS : null);

  const handleCodeChange = (typed: string) => {
    // The answer will be for the code that stands here now.
    if (busy) return;
    setCode(typed);
    setNote('');
  };

  const submitResetCode = async () => {
    try {
      const { status, data } = await resetPassword(userId, email, code, password);
      if (status !== 200 || data.result !== 1) return;
      showMessage(dispatch, 'reset_pw_success', colors.action);
      setIsReset(true);
    } catch (error) {
      const message = failureText(error);
      setNote(message);
      showMessage(dispatch, message);
      if (refusalOf(error)) setCode('');
    }
  };

  return (
    <ScreenContainer>
      <BackHeader title={t('reset_Pass')} testID="resetCode" />
      <HeaderImage image={picture} />
      <TitleBlock textShow email={email} t={t} />
      <CodeInput
        testID="resetCodeInput"
        value={code}
        onChange={handleCodeChange}
        label={t('registersLine3')}
      />
      <AppText style={styles.countdown}>{seconds ? `${m}:${s}` : messageText(t, note)}</AppText>
      <FormButtons
        leave={{ title: t('Cancel'), onPress: openSignIn }}
        submit={{
          title: t('Confirm'),
          onPress: () => start(submitResetCode),
          ready: code.length === CODE_LENGTH && !note && !busy && !isReset,
        }}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  countdown: { marginVertical: spacing.block, textAlign: 'center' },
});
