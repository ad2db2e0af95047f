import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy } from 'react';
import { screenLayout } from '@/components/screenLayout';
import type { Routes } from '@/config/routes';
import { SignInPage } from './signInPage/SignInPage';

const TermsAgreementPage = lazy(() => import('@/views/registration/TermsAgreementPage'));
const SecondTermsAgreementPage = lazy(
  () => import('@/views/registration/SecondTermsAgreementPage'),
);
const RegistrationForm = lazy(() => import('@/views/registration/RegistrationForm'));
const ResetCodePage = lazy(() => import('./resetCode/ResetCodePage'));
const ResetPasswordPage = lazy(() => import('./resetPassword/ResetPasswordPage'));
const FindPasswordPage = lazy(() => import('./findPassword/FindPasswordPage'));
const EmailEntryScreen = lazy(() => import('@/views/account/emailEntry/EmailEntryScreen'));
const EmailCodeScreen = lazy(() => import('@/views/account/emailCode/EmailCodeScreen'));
const EmailDoneScreen = lazy(() => import('@/views/account/emailDone/EmailDoneScreen'));

const Stack = createNativeStackNavigator<Routes>();

/** All that opens without a session. The first page comes along, the others load when they open. */
export default function SignInNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="SignInPage"
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name="SignInPage" component={SignInPage} />
      <Stack.Screen name="TermsAgreementPage" component={TermsAgreementPage} />
      <Stack.Screen name="SecondTermsAgreementPage" component={SecondTermsAgreementPage} />
      <Stack.Screen name="RegistrationForm" component={RegistrationForm} />
      <Stack.Screen name="ResetCodePage" component={ResetCodePage} />
      <Stack.Screen name="ResetPasswordPage" component={ResetPasswordPage} />
      <Stack.Screen name="FindPasswordPage" component={FindPasswordPage} />
      <Stack.Screen name="EmailEntry" component={EmailEntryScreen} />
      <Stack.Screen name="EmailCode" component={EmailCodeScreen} />
      <Stack.Screen name="EmailDone" component={EmailDoneScreen} />
    </Stack.Navigator>
  );
}
