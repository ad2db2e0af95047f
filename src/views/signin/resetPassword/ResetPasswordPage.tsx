import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { APP_NAMES } from '@/api/contract/signInRoutes';
import { requestResetCode } from '@/api/passwordResetApi';
import { BackHeader } from '@/components/BackHeader';
import { FormButtons } from '@/components/FormButtons';
import {
  EMPTY_FIELD,
  type FieldInput,
  FormInputField,
  type InputFieldState,
  R_TYPE_CONFIRM,
} from '@/components/FormInputField';
import { HeaderImage } from '@/components/HeaderImage';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useTask } from '@/components/useTask';
import type { Routes } from '@/config/routes';
import { failureText } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { logFailure } from '@/helpers/logFailure';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/bg_resetPass.png';
import passwordIcon from '@/static/images/icon/Pass_black.png';
import { useAppDispatch } from '@/store';
import { FieldGroup } from '../FieldGroup';
import { leaveAgain, leavePassword, type NewPassword } from './newPassword';

const NEW_PASSWORD = {
  password: true,
  icon: passwordIcon,
  autoComplete: 'new-password',
  textContentType: 'newPassword',
} as const;

const isReady = ({ password, again }: NewPassword) => password.isValid && again.isValid;

/** Takes the new password and has the code mailed that puts it in force. */
export default function ResetPasswordPage({
  navigation,
  route: {
    params: { userId, userEmail, isVelmoraApp },
  },
}: NativeStackScreenProps<Routes, 'ResetPasswordPage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [fields, setFields] = useState<NewPassword>({ password: EMPTY_FIELD, again: EMPTY_FIELD });
  const { password, again } = fields;
  const { busy, start } = useTask();
  const againInput = useRef<FieldInput>(null);

  // The code will be for the password that stands here now.
  const change = (changed: Partial<Record<keyof NewPassword, InputFieldState>>) => {
    if (!busy) setFields({ ...fields, ...changed });
  };

  const checkNewPassword = () => {
    const left = leavePassword(fields);
    setFields(left);
    if (!left.password.isValid) showMessage(dispatch, 'invvalid_pass');
  };

  const checkPasswordMatch = () => {
    const left = leaveAgain(fields);
    setFields(left);
    if (left.again.error) showMessage(dispatch, String(left.again.error));
  };

  const submitNewPassword = async () => {
    const app = isVelmoraApp ? APP_NAMES.velmora : APP_NAMES.base;
    try {
      const { email } = await requestResetCode(userId, app, userEmail);
      // Whoever has gone back meanwhile stays there.
      if (!navigation.isFocused()) return;
      navigation.navigate('ResetCodePage', { email, password: password.value, userId });
    } catch (error) {
      logFailure('asking for a reset code', error);
      showMessage(dispatch, failureText(error));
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
          valueObj={password}
          setValue={(state) => change({ password: state })}
          onEndEditting={checkNewPassword}
          placeholder={t('Enter_new_pass')}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => againInput.current?.focus()}
        />
        <FormInputField
          {...NEW_PASSWORD}
          testID="resetNewPasswordAgain"
          ref={againInput}
          valueObj={again}
          setValue={(state) => change({ again: state })}
          onEndEditting={checkPasswordMatch}
          placeholder={t('Enter_renew_pass')}
          r_type={R_TYPE_CONFIRM}
          passwordObj={password}
          returnKeyType="go"
          onSubmitEditing={() => {
            if (isReady(leaveAgain(fields))) start(submitNewPassword);
          }}
        />
      </FieldGroup>
      <FormButtons
        leave={{ title: t('Cancel'), onPress: () => navigation.popTo('SignInPage') }}
        submit={{
          title: t('Confirm'),
          onPress: () => start(submitNewPassword),
          ready: isReady(fields) && !busy,
        }}
      />
    </ScreenContainer>
  );
}
