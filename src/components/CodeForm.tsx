import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/config/theme';
import { failureText, refusalOf } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/header-rigister-email-2.png';
import { useAppDispatch } from '@/store';
import { AppText } from './AppText';
import { BackHeader } from './BackHeader';
import { CODE_LENGTH, CODE_SIDE, CodeInput } from './CodeInput';
import { FormButtons } from './FormButtons';
import { HeaderImage } from './HeaderImage';
import { ScreenContainer } from './ScreenContainer';
import { TitleBlock } from './TitleBlock';
import { formatCountdown, useCodeCountdown } from './useCodeCountdown';
import { useMoveOn } from './useMoveOn';
import { useTask } from './useTask';

interface CodeFormProps {
  /** Already translated, as the leave button's. */
  title: string;
  /** Where the code was sent to. */
  email: string;
  leave: { title: string; onPress: () => void };
  /** Lets the service use the code; false when it neither accepts nor refuses it. */
  accept: (code: string) => Promise<boolean>;
  /** The text, or its key, that tells of the success. */
  success: string;
  openNext: () => void;
  /** Once the time is over, a code can still be typed anew and tried. */
  triesExpired?: boolean;
  /** Names the title; the code's field has `Input` behind it. */
  testID: string;
}

/** Takes a code that was mailed just now. */
export function CodeForm({
  title,
  email,
  leave,
  accept,
  success,
  openNext,
  triesExpired = false,
  testID,
}: CodeFormProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  /** Why the code as it stands can't be sent. */
  const [note, setNote] = useState('');
  const [isExpired, setIsExpired] = useState(false);
  const [isAccepted, setIsAccepted] = useState(false);
  const { busy, start } = useTask();
  const seconds = useCodeCountdown();
  const { m, s } = formatCountdown(seconds);

  if (seconds === 0 && !isExpired) {
    setIsExpired(true);
    setNote('registers_time_out');
  }

  useMoveOn(isAccepted, openNext);

  const type = (typed: string) => {
    // The answer will be for the code that stands here now.
    if (busy) return;
    setCode(typed);
    if (!isExpired || triesExpired) setNote('');
  };

  const submit = async () => {
    try {
      if (!(await accept(code))) return;
      showMessage(dispatch, success, colors.action);
      setIsAccepted(true);
    } catch (error) {
      const message = failureText(error);
      showMessage(dispatch, message);
      setNote(message);
      if (refusalOf(error)) setCode('');
    }
  };

  return (
    <ScreenContainer>
      <BackHeader title={title} testID={testID} />
      <HeaderImage image={picture} />
      <TitleBlock textShow email={email} t={t} />
      <CodeInput
        value={code}
        onChange={type}
        label={t('registersLine3')}
        testID={`${testID}Input`}
      />
      <AppText style={styles.countdown}>{seconds ? `${m}:${s}` : messageText(t, note)}</AppText>
      <FormButtons
        leave={leave}
        submit={{
          title: t('Confirm'),
          onPress: () => start(submit),
          ready: code.length === CODE_LENGTH && !note && !busy && !isAccepted,
        }}
        side={CODE_SIDE}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ countdown: { margin: 10, textAlign: 'center' } });
