import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import {
  EmailCodeScreen,
  EmailDoneScreen,
  EmailEntryScreen,
  KeyDisplayPage,
} from '@/views/account/accountScreens';
import { passwordResetPages } from '@/views/signin/passwordResetPages';
import { PasswordScreen, ProfileScreen, ProfileUpdatePage } from './screens';

const { Group, Screen } = createNativeStackNavigator<Routes>();

/** The profile with the pages that it opens. They stand together in each navigator that has it. */
export const profilePages = (
  <Group>
    <Screen name="Profile" component={ProfileScreen} />
    <Screen name="ProfileUpdate" component={ProfileUpdatePage} />
    <Screen name="KeyDisplay" component={KeyDisplayPage} />
    <Screen name="EmailEntry" component={EmailEntryScreen} />
    <Screen name="EmailCode" component={EmailCodeScreen} />
    <Screen name="ChangePassword" component={PasswordScreen} />
    <Screen name="EmailDone" component={EmailDoneScreen} />
    {passwordResetPages}
  </Group>
);
