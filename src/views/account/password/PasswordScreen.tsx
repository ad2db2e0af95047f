import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import { PasswordForm } from './PasswordForm';

export default function PasswordScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<Routes, 'ChangePassword'>) {
  return (
    <PasswordForm
      isUpdate={params?.isUpdate === true}
      openNext={() => navigation.navigate('EmailDone')}
    />
  );
}
