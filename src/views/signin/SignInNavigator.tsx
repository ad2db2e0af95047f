import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/lazyScreen';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import type { Routes } from '@/config/routes';
import { EmailCodeScreen, EmailDoneScreen, EmailEntryScreen } from '@/views/account/accountScreens';
import { passwordResetPages } from './passwordResetPages';
import { SignInPage } from './signInPage/SignInPage';

const RegistrationForm = lazyScreen(() => import('@/views/registration/RegistrationForm'));
const RegistrationProfilePage = lazyScreen(
  () => import('@/views/registration/RegistrationProfilePage'),
);
const TermsAgreementPage = lazyScreen(() => import('@/views/registration/TermsAgreementPage'));
const SecondTermsAgreementPage = lazyScreen(
  () => import('@/views/registration/SecondTermsAgreementPage'),
);

const Stack = createNativeStackNavigator<Routes>();

/** The screens for users who aren't signed in. All but the first load when they open. */
export default function SignInNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="SignInPage"
      screenLayout={screenLayout}
      screenOptions={usePageOptions()}
    >
      <Stack.Screen name="SignInPage" component={SignInPage} />
      <Stack.Screen name="RegistrationForm" component={RegistrationForm} />
      <Stack.Screen name="RegistrationProfilePage" component={RegistrationProfilePage} />
      <Stack.Screen name="TermsAgreementPage" component={TermsAgreementPage} />
      <Stack.Screen name="SecondTermsAgreementPage" component={SecondTermsAgreementPage} />
      {passwordResetPages}
      <Stack.Screen name="EmailEntry" component={EmailEntryScreen} />
      <Stack.Screen name="EmailCode" component={EmailCodeScreen} />
      <Stack.Screen name="EmailDone" component={EmailDoneScreen} />
    </Stack.Navigator>
  );
}
