import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/lazyScreen';
import type { Routes } from '@/config/routes';

const { Group, Screen } = createNativeStackNavigator<Routes>();

const FindPasswordPage = lazyScreen(() => import('./findPassword/FindPasswordPage'));
const ResetPasswordPage = lazyScreen(() => import('./resetPassword/ResetPasswordPage'));
const ResetCodePage = lazyScreen(() => import('./resetCode/ResetCodePage'));

/** A new password by e-mail, for whoever has forgotten the old one. Users who are signed in need that as well. */
export const passwordResetPages = (
  <Group>
    <Screen name="FindPasswordPage" component={FindPasswordPage} />
    <Screen name="ResetPasswordPage" component={ResetPasswordPage} />
    <Screen name="ResetCodePage" component={ResetCodePage} />
  </Group>
);
