import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { APP_NAMES } from '@/api/contract/signInRoutes';
import { failureText } from '@/api/failures';
import { requestResetCode } from '@/api/passwordResetApi';
import { BackHeader } from '@/components/BackHeader';
import {
  blurConfirmation,
  blurFirst,
  type ConfirmedField,
  EMPTY_CONFIRMED_FIELD,
  isPasswordConfirmed,
} from '@/components/confirmedField';
import { FieldGroup } from '@/components/FieldGroup';
import { FormButtons } from '@/components/FormButtons';
import { FormInputField, R_TYPE_CONFIRM } from '@/components/FormInputField';
import { HeaderImage } from '@/components/HeaderImage';
import { ScreenContainer } from '@/components/ScreenContainer';
import type { FieldInput } from '@/components/TextField';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useLatestState } from '@/components/useLatestState';
import { useTask } from '@/components/useTask';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { logFailure } from '@/helpers/logFailure';
import { useTranslation } from '@/locales/useTranslation';
import { PASSWORD_MISMATCH, passwordError } from '@/rules/passwordRules';
import picture from '@/static/images/bg_resetPass.png';
import passwordIcon from '@/static/images/icon/Pass_black.png';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';

const NEW_PASSWORD = {
  password: true,
  icon: passwordIcon,
  autoComplete: 'new-password',
  textContentType: 'newPassword',
} as const;

/** The user leaves the second field; while it is empty, it has no error. */
const blurPasswordConfirmation = (fields: ConfirmedField) =>
  fields.confirmation.value ? blurConfirmation(fields, PASSWORD_MISMATCH) : fields;

/** Asks for the new password, and has a code mailed that confirms it. */
export default function ResetPasswordPage({
  navigation,
  route: {
    params: { userId, userEmail, isVelmoraApp },
  },
}: NativeStackScreenProps<Routes, 'ResetPasswordPage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [fields, setFields] = useLatestState(EMPTY_CONFIRMED_FIELD);
  const { first, confirmation } = fields;
  const { busy, start } = useTask();
  const confirmationInput = useRef<FieldInput>(null);
  useHideToastOnLeave();

  // The password goes on to the next page as it was at the press, so it must not change now.
  const change = (changed: Partial<ConfirmedField>) => {
    if (!busy) setFields((now) => ({ ...now, ...changed }));
  };

  const checkNewPassword = () => {
    const { error } = setFields((now) =>
      // The mark in the second field already shows whether the two are the same.
      blurFirst(now, passwordError(now.first.value), ''),
    ).first;
    if (error) showMessage(dispatch, error);
  };

  const checkPasswordMatch = () => {
    const { error } = setFields(blurPasswordConfirmation).confirmation;
    if (error) showMessage(dispatch, error);
  };

  const submitNewPassword = async () => {
    const app = isVelmoraApp ? APP_NAMES.velmora : APP_NAMES.base;
    try {
      const { email } = await requestResetCode(userId, app, userEmail);
      // Users who have left meanwhile need neither the next page nor a message.
      if (!navigation.isFocused()) return;
      navigation.navigate('ResetCodePage', { email, password: first.value, userId });
    } catch (error) {
      logFailure('asking for a reset code', error);
      if (navigation.isFocused()) showMessage(dispatch, failureText(error));
    }
  };

  return (
    <ScreenContainer>
      <BackHeader title={t('reset_Pass')} testID="resetPassword" />
      <HeaderImage image={picture} />
      <FieldGroup>
        <FormInputField
          {...NEW_PASSWORD}
          testID="resetNewPassword"
          valueObj={first}
          setValue={(state) => change({ first: state })}
          onEndEditting={checkNewPassword}
          placeholder={t('Enter_new_pass')}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => confirmationInput.current?.focus()}
        />
        <FormInputField
          {...NEW_PASSWORD}
          testID="resetNewPasswordAgain"
          ref={confirmationInput}
          valueObj={confirmation}
          setValue={(state) => change({ confirmation: state })}
          onEndEditting={checkPasswordMatch}
          placeholder={t('Enter_renew_pass')}
          r_type={R_TYPE_CONFIRM}
          passwordObj={first}
          returnKeyType="go"
          onSubmitEditing={() => {
            if (isPasswordConfirmed(fields)) start(submitNewPassword);
          }}
        />
      </FieldGroup>
      <FormButtons
        side={spacing.side}
        leave={{ title: t('Cancel'), onPress: () => navigation.pop(2) }}
        submit={{
          title: t('Confirm'),
          onPress: () => start(submitNewPassword),
          ready: isPasswordConfirmed(fields),
          busy,
        }}
      />
    </ScreenContainer>
  );
}
