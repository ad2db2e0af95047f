import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { CODE_LIFE_MS } from '@/api/contract/signInRoutes';
import { isInputRefused } from '@/api/failures';
import { colors, spacing } from '@/config/theme';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import letter from '@/static/images/header-rigister-email-2.png';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { AnnouncedText } from './AnnouncedText';
import { AppText } from './AppText';
import { BackHeader } from './BackHeader';
import { CODE_LENGTH, CodeInput } from './CodeInput';
import { FormButtons } from './FormButtons';
import { HeaderImage } from './HeaderImage';
import { ScreenContainer } from './ScreenContainer';
import { TitleBlock } from './TitleBlock';
import { useAutoAdvance } from './useAutoAdvance';
import { formatCountdown, useCountdown } from './useCountdown';
import { useHideToastOnLeave } from './useHideToastOnLeave';
import { useTask } from './useTask';

interface CodeFormProps {
  /** Already translated, and so are the heading and the leave button's title. */
  title: string;
  /** Stands below the picture. */
  heading?: string;
  picture?: ImageSourcePropType;
  /** Where the code was sent to. */
  email: string;
  leave: { title: string; onPress: () => void };
  /** Sends the code to the service. False when the answer doesn't say that the code was right. */
  accept: (code: string) => Promise<boolean>;
  /** The message after success: a text, or the key of one. */
  success: string;
  /** How long the form shows that message, if not as long as usual. */
  successShownMs?: number;
  openNext: () => void;
  /** Lets the user type and send a code even after the countdown. */
  allowsExpiredCode?: boolean;
  /** For the title. The code's field gets the same with `Input` at its end. */
  testID: string;
  /** For a countdown that ends before the code expires: the code can still be sent after it. */
  countdownSeconds?: number;
}

/** Asks for the one-time code that the service has just sent to the user. */
export function CodeForm({
  title,
  heading,
  picture = letter,
  email,
  leave,
  accept,
  success,
  successShownMs,
  openNext,
  allowsExpiredCode = false,
  testID,
  countdownSeconds,
}: CodeFormProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [isAccepted, setIsAccepted] = useState(false);
  const { busy, start } = useTask();
  const [seconds] = useCountdown(countdownSeconds ?? CODE_LIFE_MS / 1000);
  const { m, s } = formatCountdown(seconds);
  const [isTypedLate, setIsTypedLate] = useState(false);
  const isExpired = seconds === 0 && !(allowsExpiredCode && isTypedLate);
  const Time = isExpired ? AnnouncedText : AppText;

  useHideToastOnLeave();
  useAutoAdvance(isAccepted, openNext, successShownMs);
  // Once the code is accepted there is nothing left to do here, so Back opens the next screen too.
  useBackKey(() => {
    if (isAccepted) openNext();
    return isAccepted;
  });

  const type = (typed: string) => {
    // While the service checks the code, the field goes on showing that code.
    if (busy) return;
    setCode(typed);
    setIsTypedLate(seconds === 0);
  };

  const submit = async () => {
    try {
      if (await accept(code)) {
        showMessage(dispatch, success, colors.action);
        setIsAccepted(true);
      } else showMessage(dispatch, generalErrorText(t));
    } catch (error) {
      showRequestError(dispatch, error);
      // Only a wrong code has to be typed again. After a lost answer the user just presses Confirm.
      if (isInputRefused(error)) setCode('');
    }
  };

  return (
    <ScreenContainer>
      <BackHeader title={title} testID={testID} />
      <HeaderImage image={picture} />
      {heading && (
        <AppText size="heading" style={styles.heading}>
          {heading}
        </AppText>
      )}
      <TitleBlock textShow email={email} t={t} />
      <CodeInput
        value={code}
        onChange={type}
        label={t('registersLine3')}
        testID={`${testID}Input`}
      />
      <Time style={styles.countdown}>
        {seconds > 0 && `${m}:${s}`}
        {isExpired && t('registers_time_out')}
      </Time>
      <FormButtons
        leave={isAccepted ? { ...leave, onPress: openNext } : leave}
        submit={{
          title: t('Confirm'),
          onPress: () => start(submit),
          ready:
            code.length === CODE_LENGTH &&
            (!isExpired || countdownSeconds !== undefined) &&
            !isAccepted,
          busy,
        }}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  heading: { textAlign: 'center' },
  countdown: { margin: spacing.medium, textAlign: 'center' },
});
