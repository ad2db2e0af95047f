import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import type { Routes } from '@/config/routes';
import { AccountStack } from '../navigation/screens';
import { StartupScreen } from './StartupScreen';

const Stack = createNativeStackNavigator<Routes>();

export function StartupStack() {
  return (
    <Stack.Navigator
      initialRouteName="StartupHome"
      screenLayout={screenLayout}
      screenOptions={usePageOptions()}
    >
      <Stack.Screen name="StartupHome" component={StartupScreen} />
      <Stack.Screen name="AccountSetup" component={AccountStack} />
    </Stack.Navigator>
  );
}
