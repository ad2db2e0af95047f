import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { BackHeader } from '@/components/BackHeader';
import { FieldGroup } from '@/components/FieldGroup';
import { FormInputField, R_TYPE_CHECK, R_TYPE_CONFIRM } from '@/components/FormInputField';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenContainer } from '@/components/ScreenContainer';
import type { FieldInput } from '@/components/TextField';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import passwordIcon from '@/static/images/icon/Pass.png';
import idIcon from '@/static/images/icon/Profile.png';
import { useRegistrationForm } from './useRegistrationForm';

/** With this `type` in its route the form can't be edited. */
const REGISTRATION_LOCK_TYPE = 'locked';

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
  const form = useRegistrationForm(navigation);
  const { id, password, again, idChecked } = form.fields;
  const passwordInput = useRef<FieldInput>(null);
  const confirmationInput = useRef<FieldInput>(null);
  const isLocked = params?.type === REGISTRATION_LOCK_TYPE;
  useHideToastOnLeave();

  return (
    <ScreenContainer>
      <BackHeader title={t('Register')} handelBack={() => navigation.goBack()} />
      <LoadingModal isLoading={form.isBusy} />
      <FieldGroup>
        <FormInputField
          testID="registerId"
          valueObj={id}
          setValue={form.change('id')}
          onChange={form.handleIdChange}
          onEndEditting={() => form.blur('id')}
          placeholder={t('ID')}
          icon={idIcon}
          editable={!isLocked}
          autoComplete="username-new"
          textContentType="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordInput.current?.focus()}
          r_type={R_TYPE_CHECK}
          r_title={form.isChecking ? '…' : t('Check')}
          checked={idChecked}
          toggleRight={form.checkIdAvailability}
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
              setValue={form.change('password')}
              onEndEditting={() => form.blur('password')}
              placeholder={t('Enter_pw')}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => confirmationInput.current?.focus()}
            />
            <FormInputField
              {...NEW_PASSWORD}
              testID="registerPasswordAgain"
              ref={confirmationInput}
              valueObj={again}
              setValue={form.change('again')}
              onEndEditting={() => form.blur('again')}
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
          type={form.isReady ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
          onPress={form.handleRegisterPress}
        />
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  bottom: { marginHorizontal: spacing.side, marginVertical: spacing.section },
});
