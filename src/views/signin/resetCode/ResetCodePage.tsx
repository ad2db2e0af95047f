import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { resetPassword } from '@/api/passwordResetApi';
import { CodeForm } from '@/components/CodeForm';
import type { Routes } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';

/** Sets the new password, once the user has typed the code that was mailed. */
export default function ResetCodePage({
  navigation,
  route: {
    params: { userId, email, password },
  },
}: NativeStackScreenProps<Routes, 'ResetCodePage'>) {
  const { t } = useTranslation();
  const openSignIn = () => navigation.popTo('SignInPage');
  return (
    <CodeForm
      testID="resetCode"
      title={t('reset_Pass')}
      email={email}
      leave={{ title: t('Cancel'), onPress: openSignIn }}
      accept={async (code) => (await resetPassword(userId, email, code, password)).result === 1}
      allowsExpiredCode
      success="reset_pw_success"
      openNext={openSignIn}
    />
  );
}
