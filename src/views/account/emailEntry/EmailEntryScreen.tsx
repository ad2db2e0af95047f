import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { APP_NAMES, CODE_PASSWORD_NEEDED, EMAIL_CODE_TYPE } from '@/api/contract/signInRoutes';
import { sendEmailCode } from '@/api/emailApi';
import { failureText, isInputRefused, refusalCodeOf } from '@/api/failures';
import { BackHeader } from '@/components/BackHeader';
import {
  blurConfirmation,
  blurFirst,
  type ConfirmedField,
  EMPTY_CONFIRMED_FIELD,
} from '@/components/confirmedField';
import { FormButtons } from '@/components/FormButtons';
import { checkedField, type InputFieldState, typing } from '@/components/fieldState';
import { HeaderImage } from '@/components/HeaderImage';
import { IconTextInput } from '@/components/IconTextInput';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useTask } from '@/components/useTask';
import type { Routes } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';
import { validateEmail } from '@/rules/emailRules';
import picture from '@/static/images/header-rigister-email.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { splashActions } from '@/store/actionCreators';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { PasswordPromptModal } from '@/views/account/passwordPrompt/PasswordPromptModal';
import { usePasswordPrompt } from '@/views/account/passwordPrompt/usePasswordPrompt';
import { refreshEmail } from './refreshEmail';

const MISMATCH = 'email_not_match';

const FIELD = {
  keyboardType: 'email-address',
  autoCompleteType: 'email',
  textContentType: 'emailAddress',
} as const;

const isFilled = ({ value, error }: InputFieldState) => value !== '' && !error;

const blurEmail = (fields: ConfirmedField) =>
  blurFirst(fields, validateEmail(fields.first.value), MISMATCH);

const refused = ({ first, confirmation }: ConfirmedField, error: unknown): ConfirmedField => ({
  first: checkedField(first, failureText(error)),
  confirmation: typing(confirmation.value),
});

/** Asks for the e-mail address twice, and has the service mail a code to it. */
export default function EmailEntryScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<Routes, 'EmailEntry'>) {
  const { autoEmailDetection = false, isVelmoraApp = false } = params ?? {};
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.account);
  const { userId = '', token = '' } = account;
  const [fields, setFields] = useState(EMPTY_CONFIRMED_FIELD);
  const { busy, start } = useTask();
  const [askPassword, prompt] = usePasswordPrompt((password) => start(() => send(password)));
  const isFocused = useIsFocused();
  const { first, confirmation } = fields;
  const isConfirmed = first.value !== '' && first.value.trim() === account.email;
  useHideToastOnLeave();

  useEffect(() => {
    for (const { error } of [first, confirmation]) {
      if (error) showMessage(dispatch, error);
    }
  }, [dispatch, first, confirmation]);

  const send = async (password?: string) => {
    const typed = blurEmail(fields);
    setFields(typed);
    if (!typed.first.isValid || !typed.confirmation.isValid) return;

    const email = first.value;
    const app = isVelmoraApp ? APP_NAMES.velmora : APP_NAMES.base;
    try {
      await sendEmailCode({ userId, token, email, type: EMAIL_CODE_TYPE, app, password });
      openCodeScreen(email);
    } catch (error) {
      if (refusalCodeOf(error) === CODE_PASSWORD_NEEDED) askPassword();
      else if (isInputRefused(error) && !password) {
        setFields((now) => refused(now, error));
        await refreshEmail(dispatch, account);
      } else showRequestError(dispatch, error);
    }
  };

  // The user may have come back here before the service accepted the code.
  useEffect(() => {
    if (isFocused && isConfirmed) navigation.replace('EmailDone', { autoEmailDetection });
  }, [navigation, isFocused, isConfirmed, autoEmailDetection]);

  /** Does nothing if the user has left this screen while the code was being sent. */
  const openCodeScreen = (email: string) => {
    if (navigation.isFocused()) navigation.navigate('EmailCode', { email, autoEmailDetection });
  };

  const leave = () => {
    if (autoEmailDetection)
      dispatch(splashActions.updateSplash({ isSplash: false, isAuth: false }));
    else navigation.goBack();
  };

  return (
    <ScreenContainer>
      <BackHeader title={t('Register_mail')} testID="emailEntry" />
      <HeaderImage image={picture} />
      <IconTextInput
        {...FIELD}
        value={first}
        placeholder={t('Enter_email')}
        onChangeText={(text) => setFields((now) => ({ ...now, first: typing(text) }))}
        onEndEditing={() => setFields(blurEmail)}
        testID="email"
      />
      <IconTextInput
        {...FIELD}
        value={confirmation}
        placeholder={t('Re_enter_mail')}
        onChangeText={(text) => setFields((now) => ({ ...now, confirmation: typing(text) }))}
        onEndEditing={() => setFields((now) => blurConfirmation(now, MISMATCH))}
        testID="emailAgain"
      />
      <FormButtons
        leave={{ title: t('Later'), onPress: leave }}
        submit={{
          title: t('Send'),
          onPress: () => start(send),
          ready: isFocused && isFilled(first) && isFilled(confirmation),
          busy,
        }}
      />
      <PasswordPromptModal {...prompt} />
    </ScreenContainer>
  );
}
