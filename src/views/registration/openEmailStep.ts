import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { EmailStepParams, Routes } from '@/config/routes';

/** The account exists by now, so the way back leads to the sign-in and not to the registration. */
export const openEmailStep = (
  navigation: Pick<NativeStackNavigationProp<Routes>, 'reset'>,
  params: EmailStepParams,
): void =>
  navigation.reset({ index: 1, routes: [{ name: 'SignInPage' }, { name: 'EmailEntry', params }] });
