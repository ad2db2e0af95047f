import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import { PasswordForm } from '@/views/account/password/PasswordForm';

/** Sets or changes the account's password from inside the game. */
export default function GamePasswordScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<Routes, 'GamePasswordScreen'>) {
  return (
    <PasswordForm
      isUpdate={params?.isUpdate === true}
      openNext={() => navigation.replace('GameHomeScreen')}
    />
  );
}
