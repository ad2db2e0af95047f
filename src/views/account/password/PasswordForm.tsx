import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { changePassword } from '@/api/passwordResetApi';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import {
  blurConfirmation,
  blurFirst,
  EMPTY_CONFIRMED_FIELD,
  isPasswordConfirmed,
} from '@/components/confirmedField';
import { FormButtons } from '@/components/FormButtons';
import { checkedField, EMPTY_FIELD, typing } from '@/components/fieldState';
import { HeaderImage } from '@/components/HeaderImage';
import { IconTextInput } from '@/components/IconTextInput';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useAutoAdvance } from '@/components/useAutoAdvance';
import { colors, fontSize, spacing } from '@/config/theme';
import { showRequestError } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { PASSWORD_MISMATCH, passwordError } from '@/rules/passwordRules';
import picture from '@/static/images/bg_resetPass.png';
import { useAppDispatch } from '@/store';
import { useSession } from '@/store/useSession';
import { storeHasPassword, useHasPassword } from './hasPassword';
import { usePasswordTask } from './usePasswordTask';

const NEW_PASSWORD = {
  secureTextEntry: true,
  autoCompleteType: 'new-password',
  textContentType: 'newPassword',
} as const;

interface PasswordFormProps {
  /** Goes back after a change. Otherwise the form sets a first password, and `openNext` follows. */
  isUpdate: boolean;
  openNext: () => void;
}

/** Sets or changes the account's password. */
export function PasswordForm({ isUpdate, openNext }: PasswordFormProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const { userId, token } = useSession();
  const [old, setOld] = useState(EMPTY_FIELD);
  const [fresh, setFresh] = useState(EMPTY_CONFIRMED_FIELD);
  const [isChanged, setIsChanged] = useState(false);
  const { busy, start } = usePasswordTask();
  // After the user's change this page only waits to close, and asks for nothing more.
  const asksOld = useHasPassword(busy || isChanged);
  const { first, confirmation } = fresh;
  const error = first.error || (asksOld && old.error) || (confirmation.value && confirmation.error);

  useAutoAdvance(isChanged, isUpdate ? goBack : openNext);

  const submit = async () => {
    try {
      await changePassword(userId, token, first.value, asksOld ? old.value : '');
      await storeHasPassword();
      showMessage(dispatch, 'pincodeReqSc', colors.action);
      setIsChanged(true);
    } catch (failure) {
      showRequestError(dispatch, failure);
    }
  };

  return (
    <ScreenContainer>
      <BackHeader title={t(isUpdate ? 'changePassword' : 'set_pass')} testID="passwordForm" />
      <HeaderImage image={picture} />
      {asksOld && (
        <IconTextInput
          value={old}
          placeholder={t('Enter_oldpw')}
          secureTextEntry
          onChangeText={(text) => setOld(typing(text))}
          onEndEditing={() => setOld((now) => checkedField(now, passwordError(now.value)))}
          testID="oldPassword"
        />
      )}
      <IconTextInput
        {...NEW_PASSWORD}
        value={first}
        placeholder={t('Enter_new_pass')}
        onChangeText={(text) => setFresh((now) => ({ ...now, first: typing(text) }))}
        onEndEditing={() =>
          setFresh((now) => blurFirst(now, passwordError(now.first.value), PASSWORD_MISMATCH))
        }
        testID="newPassword"
      />
      <IconTextInput
        {...NEW_PASSWORD}
        value={confirmation}
        placeholder={t('Enter_renew_pass')}
        onChangeText={(text) => setFresh((now) => ({ ...now, confirmation: typing(text) }))}
        onEndEditing={() =>
          setFresh((now) => (now.first.isValid ? blurConfirmation(now, PASSWORD_MISMATCH) : now))
        }
        testID="newPasswordAgain"
      />
      {!!error && <AppText style={styles.errorText}>{messageText(t, error)}</AppText>}
      <FormButtons
        leave={{ title: t('Cancel'), onPress: goBack }}
        submit={{
          title: t(isUpdate ? 'update' : 'Confirm'),
          onPress: () => start(submit),
          ready: isPasswordConfirmed(fresh) && !(asksOld && passwordError(old.value)) && !isChanged,
          busy,
        }}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  errorText: {
    marginHorizontal: spacing.side,
    fontSize: fontSize.tiny,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.danger,
  },
});
