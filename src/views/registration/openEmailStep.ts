import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { EmailStepParams, Routes } from '@/config/routes';

/** Back leads to the sign-in from there: the account exists by now and can't be registered again. */
export const openEmailStep = (
  navigation: Pick<NativeStackNavigationProp<Routes>, 'reset'>,
  params: EmailStepParams,
): void =>
  navigation.reset({ index: 1, routes: [{ name: 'SignInPage' }, { name: 'EmailEntry', params }] });
