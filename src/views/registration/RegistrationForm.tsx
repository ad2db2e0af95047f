import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { BackHeader } from '@/components/BackHeader';
import { FieldGroup } from '@/components/FieldGroup';
import { FormInputField, R_TYPE_CHECK, R_TYPE_CONFIRM } from '@/components/FormInputField';
import type { InputFieldState } from '@/components/fieldState';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenContainer } from '@/components/ScreenContainer';
import type { FieldInput } from '@/components/TextField';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useTask } from '@/components/useTask';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { failureText } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { logFailure } from '@/helpers/logFailure';
import { useTranslation } from '@/locales/useTranslation';
import passwordIcon from '@/static/images/icon/Pass.png';
import idIcon from '@/static/images/icon/Profile.png';
import { useAppDispatch } from '@/store';
import { isIdTaken } from './isIdTaken';
import { openEmailStep } from './openEmailStep';
import {
  answerId,
  EMPTY_FORM,
  isComplete,
  leaveId,
  leavePassword,
  type PasswordField,
  type RegistrationFields,
  typeId,
} from './registrationFields';
import { submitRegistration } from './submitRegistration';

/** With this `type` in its route the form can't be edited. */
export const REGISTRATION_LOCK_TYPE = 'locked';

const NEW_PASSWORD = {
  password: true,
  icon: passwordIcon,
  autoComplete: 'new-password',
  textContentType: 'newPassword',
} as const;

/** Takes an ID that nobody has yet and a password, and makes the account with a new key pair. */
export default function RegistrationForm({
  navigation,
  route: { params },
}: NativeStackScreenProps<Routes, 'RegistrationForm'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [fields, setFields] = useState(EMPTY_FORM);
  const [isChecking, setIsChecking] = useState(false);
  const { busy, start } = useTask();
  /** The ID whose check is under way. Once the user has changed it, the answer is ignored. */
  const asked = useRef<string>(undefined);
  const passwordInput = useRef<FieldInput>(null);
  const againInput = useRef<FieldInput>(null);
  const { id, password, again, idChecked } = fields;
  const isLocked = params?.type === REGISTRATION_LOCK_TYPE;
  useHideToastOnLeave();

  const showFormToast = (message: string) => showMessage(dispatch, message);

  /** Keeps the new state, and tells the user when the field has an error. */
  const showChecked = (checked: RegistrationFields, name: 'id' | PasswordField) => {
    setFields(checked);
    const { error } = checked[name];
    if (error) showFormToast(error);
    return checked;
  };

  const endCheck = () => {
    asked.current = undefined;
    setIsChecking(false);
  };

  const handleIdChange = (text: string) => {
    endCheck();
    setFields((now) => typeId(now, text));
  };

  const checkIdAvailability = async () => {
    const userId = id.value;
    if (asked.current === userId) return;
    asked.current = userId;
    setIsChecking(true);
    const isWanted = () => asked.current === userId && navigation.isFocused();
    try {
      const isTaken = await isIdTaken(userId);
      if (!isWanted()) return;
      setFields((now) => answerId(now, isTaken));
      if (isTaken) showFormToast('ID_Duplicated');
    } catch (error) {
      logFailure('checking an ID', error);
      if (!isWanted()) return;
      showFormToast(failureText(error));
    }
    endCheck();
  };

  const setPassword = (name: PasswordField) => (state: InputFieldState) =>
    setFields((now) => ({ ...now, [name]: state }));

  const register = async () => {
    const { success, message } = await submitRegistration(dispatch, id.value, password.value);
    if (message) showFormToast(message);
    if (!success || !navigation.isFocused()) return;
    openEmailStep(navigation, { autoEmailDetection: true, isVelmoraApp: true });
  };

  const handleRegisterPress = () => {
    // At a press the last field keeps the focus, so nothing has checked it yet.
    const left = showChecked(leavePassword(fields, 'again'), 'again');
    if (!left.again.isValid || !left.password.isValid) return;
    if (!left.id.isValid) showChecked(leaveId(left), 'id');
    else if (!left.idChecked) showFormToast('Check_ID');
    else start(register);
  };

  const isReady = isComplete(fields) && !busy;
  return (
    <ScreenContainer>
      <BackHeader title={t('Register')} handelBack={() => navigation.goBack()} />
      <LoadingModal isLoading={busy} />
      <FieldGroup>
        <FormInputField
          testID="registerId"
          valueObj={id}
          setValue={(state) => setFields((now) => ({ ...now, id: state }))}
          onChange={handleIdChange}
          onEndEditting={() => showChecked(leaveId(fields), 'id')}
          placeholder={t('ID')}
          icon={idIcon}
          editable={!isLocked}
          autoComplete="username-new"
          textContentType="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordInput.current?.focus()}
          r_type={R_TYPE_CHECK}
          r_title={isChecking ? '…' : t('Check')}
          checked={idChecked}
          toggleRight={checkIdAvailability}
          unCheckBgColor={colors.action}
          checkIDButtonTestID="registerCheckId"
        />
        {!isLocked && (
          <>
            <FormInputField
              {...NEW_PASSWORD}
              testID="registerPassword"
              ref={passwordInput}
              valueObj={password}
              setValue={setPassword('password')}
              onEndEditting={() => showChecked(leavePassword(fields, 'password'), 'password')}
              placeholder={t('Enter_pw')}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => againInput.current?.focus()}
            />
            <FormInputField
              {...NEW_PASSWORD}
              testID="registerPasswordAgain"
              ref={againInput}
              valueObj={again}
              setValue={setPassword('again')}
              onEndEditting={() => showChecked(leavePassword(fields, 'again'), 'again')}
              placeholder={t('Validate_pw.Re_pw')}
              r_type={R_TYPE_CONFIRM}
              passwordObj={password}
            />
          </>
        )}
      </FieldGroup>
      <View style={styles.bottom}>
        <AppButton
          testID="register"
          title={t('Register')}
          size="page"
          type={isReady ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
          onPress={handleRegisterPress}
        />
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  bottom: { marginHorizontal: spacing.side, marginVertical: spacing.section },
});
