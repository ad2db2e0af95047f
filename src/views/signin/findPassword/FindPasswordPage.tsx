import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useRef, useState } from 'react';
import { failureText } from '@/api/failures';
import { checkEmail } from '@/api/passwordResetApi';
import { BackHeader } from '@/components/BackHeader';
import { FieldGroup } from '@/components/FieldGroup';
import { FormButtons } from '@/components/FormButtons';
import { FormInputField } from '@/components/FormInputField';
import { checkedField, EMPTY_FIELD } from '@/components/fieldState';
import { HeaderImage } from '@/components/HeaderImage';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenContainer } from '@/components/ScreenContainer';
import type { FieldInput } from '@/components/TextField';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useLatestState } from '@/components/useLatestState';
import { useTask } from '@/components/useTask';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { validateEmail } from '@/rules/emailRules';
import { validateUserId } from '@/rules/userIdRules';
import picture from '@/static/images/bg_resetPass.png';
import emailIcon from '@/static/images/icon/Email_black.png';
import idIcon from '@/static/images/icon/ID_black.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';

/** Asks for an ID and its e-mail address. When they belong together, a new password can be set. */
export default function FindPasswordPage({
  navigation,
  route: { params },
}: NativeStackScreenProps<Routes, 'FindPasswordPage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const knownId = useAppSelector(({ account }) => account.userId);
  const [id, setId] = useLatestState(EMPTY_FIELD);
  const [email, setEmail] = useLatestState(EMPTY_FIELD);
  const [isIdKnown, setIsIdKnown] = useState(false);
  const { busy, start } = useTask();
  const emailInput = useRef<FieldInput>(null);
  useHideToastOnLeave();

  useFocusEffect(
    useCallback(() => {
      if (!knownId) return;
      setId(() => ({ value: knownId, error: '', isValid: true }));
      setIsIdKnown(true);
    }, [knownId, setId]),
  );

  const blurId = () => {
    const { error } = setId((now) => checkedField(now, validateUserId(now.value)));
    if (error) showMessage(dispatch, error);
  };

  const blurEmail = () => {
    const { error } = setEmail((now) => checkedField(now, validateEmail(now.value)));
    if (error) showMessage(dispatch, 'Pl_correct_email');
  };

  // By the values, since nothing has checked the focused field yet. A known ID may be older than the rules.
  const isReady = (isIdKnown || !validateUserId(id.value)) && !validateEmail(email.value);

  const goOn = async () => {
    const userId = id.value;
    const userEmail = email.value;
    try {
      const { matches } = await checkEmail(userId, userEmail);
      // The user may have gone back meanwhile.
      if (!navigation.isFocused()) return;
      if (matches) {
        const isVelmoraApp = params?.isVelmoraApp;
        navigation.navigate('ResetPasswordPage', { userId, userEmail, isVelmoraApp });
      } else showMessage(dispatch, 'wrong_userId_userEmail');
    } catch (error) {
      showMessage(dispatch, failureText(error));
    }
  };

  return (
    <ScreenContainer>
      <BackHeader title={t('Forget_pass')} testID="findPassword" />
      <HeaderImage image={picture} />
      <LoadingModal isLoading={busy} />
      <FieldGroup>
        <FormInputField
          testID="findPasswordId"
          valueObj={id}
          setValue={(typed) => setId(() => typed)}
          onEndEditting={blurId}
          placeholder={t('ID')}
          icon={idIcon}
          editable={!isIdKnown}
          inputColor={isIdKnown ? colors.quiet : undefined}
          autoComplete="username"
          textContentType="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => emailInput.current?.focus()}
        />
        <FormInputField
          testID="findPasswordEmail"
          ref={emailInput}
          valueObj={email}
          setValue={(typed) => setEmail(() => typed)}
          onEndEditting={blurEmail}
          placeholder={t('Email')}
          icon={emailIcon}
          keyboardType="email-address"
          autoComplete="email"
          textContentType="emailAddress"
          returnKeyType="go"
          onSubmitEditing={() => {
            if (isReady) start(goOn);
          }}
        />
      </FieldGroup>
      <FormButtons
        side={spacing.side}
        leave={{ title: t('Back'), onPress: navigation.goBack }}
        submit={{
          title: t('Next'),
          onPress: () => start(goOn),
          ready: isReady,
          busy,
        }}
      />
    </ScreenContainer>
  );
}
