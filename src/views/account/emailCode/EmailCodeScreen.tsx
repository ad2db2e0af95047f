/*
 * Connects the general CodeForm to the e-mail steps: confirmEmail judges the code, and a right one
 * leads on to EmailDone. That page replaces this one in the stack, so going back from there
 * doesn't return to a used code.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useStore } from 'react-redux';
import { CodeForm } from '@/components/CodeForm';
import type { Routes } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';
import type { RootState } from '@/store';
import { confirmEmail } from './confirmEmail';

/** The user proves that the address is theirs by typing the code that was mailed to it. */
export default function EmailCodeScreen({
  navigation,
  route: {
    params: { email, autoEmailDetection },
  },
}: NativeStackScreenProps<Routes, 'EmailCode'>) {
  const { t } = useTranslation();
  // confirmEmail needs the store itself, not a selected value, because it reads the account again
  // after the answer.
  const store = useStore<RootState>();
  return (
    <CodeForm
      testID="emailCode"
      title={t('Register_mail')}
      email={email}
      leave={{ title: t('Back'), onPress: () => navigation.goBack() }}
      accept={(code) => confirmEmail(store, email, code)}
      success="Success"
      openNext={() => navigation.replace('EmailDone', { autoEmailDetection })}
    />
  );
}
