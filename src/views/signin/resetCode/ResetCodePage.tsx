import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { resetPassword } from '@/api/passwordResetApi';
import { CodeForm } from '@/components/CodeForm';
import type { Routes } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { reLoginApp } from '@/store/session';

/** Sets the new password, once the user has typed the code that was mailed. */
export default function ResetCodePage({
  navigation,
  route: {
    params: { userId, email, password },
  },
}: NativeStackScreenProps<Routes, 'ResetCodePage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <CodeForm
      testID="resetCode"
      title={t('reset_Pass')}
      email={email}
      leave={{ title: t('Cancel'), onPress: () => navigation.pop(3) }}
      accept={async (code) => (await resetPassword(userId, email, code, password)).result === 1}
      allowsExpiredCode
      success="reset_pw_success"
      openNext={() => reLoginApp(dispatch)}
    />
  );
}
