import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { EmailStepParams, Routes } from '@/config/routes';

/** Asks the new user for an e-mail address. The account exists by now, so Back leads to the sign-in. */
export const openEmailStep = (
  navigation: Pick<NativeStackNavigationProp<Routes>, 'reset'>,
  params: EmailStepParams,
): void =>
  navigation.reset({ index: 1, routes: [{ name: 'SignInPage' }, { name: 'EmailEntry', params }] });
