import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { FormButtons } from '@/components/FormButtons';
import { HeaderImage } from '@/components/HeaderImage';
import { IconTextInput } from '@/components/IconTextInput';
import { PressArea } from '@/components/PressArea';
import { ScreenContainer } from '@/components/ScreenContainer';
import type { Routes } from '@/config/routes';
import { colors, fontSize, spacing } from '@/config/theme';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/bg_resetPass.png';
import { useAppSelector } from '@/store';
import { usePasswordForm } from './usePasswordForm';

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
  const { goBack, navigate } = useNavigation<NativeStackNavigationProp<Routes>>();
  const hasAddress = useAppSelector(({ account }) => Boolean(account.email));
  const { old, first, confirmation, error, submit } = usePasswordForm(isUpdate ? goBack : openNext);

  return (
    <ScreenContainer>
      <BackHeader title={t(isUpdate ? 'changePassword' : 'set_pass')} testID="passwordForm" />
      <HeaderImage image={picture} />
      {old && (
        <IconTextInput
          {...old}
          placeholder={t('Enter_oldpw')}
          secureTextEntry
          testID="oldPassword"
        />
      )}
      <IconTextInput
        {...NEW_PASSWORD}
        {...first}
        placeholder={t('Enter_new_pass')}
        testID="newPassword"
      />
      <IconTextInput
        {...NEW_PASSWORD}
        {...confirmation}
        placeholder={t('Enter_renew_pass')}
        testID="newPasswordAgain"
      />
      {!!error && <AppText style={styles.errorText}>{messageText(t, error)}</AppText>}
      {isUpdate && hasAddress && (
        <>
          <PressArea
            accessibilityRole="link"
            onPress={() => navigate('FindPasswordPage', { isVelmoraApp: true })}
            style={styles.findPassword}
          >
            <AppText size="body" tone="action">
              {t('Forget_pass')}
            </AppText>
          </PressArea>
          <AppText size="small" tone="quiet" style={styles.note}>
            {t('keys.lostPhone')}
          </AppText>
        </>
      )}
      <FormButtons
        leave={{ title: t('Cancel'), onPress: goBack }}
        submit={{ title: t(isUpdate ? 'update' : 'Confirm'), ...submit }}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  findPassword: { alignSelf: 'flex-end', marginHorizontal: spacing.side },
  note: { marginTop: spacing.small, marginHorizontal: spacing.side },
  errorText: {
    marginHorizontal: spacing.side,
    fontSize: fontSize.tiny,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.danger,
  },
});
