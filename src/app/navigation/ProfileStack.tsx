import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import type { Routes } from '@/config/routes';
import { profilePages } from './profilePages';

const Stack = createNativeStackNavigator<Routes>();

/** The profile as the drawer opens it. */
export const ProfileStack = () => (
  <Stack.Navigator
    initialRouteName="Profile"
    screenLayout={screenLayout}
    screenOptions={usePageOptions()}
  >
    {profilePages}
  </Stack.Navigator>
);
