import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import type { Routes } from '@/config/routes';
import { KycFlowScreen } from './flow/KycFlowScreen';

const Stack = createNativeStackNavigator<Routes>();

export default function KycStack() {
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={usePageOptions()}>
      <Stack.Screen name="KycFlow" component={KycFlowScreen} />
    </Stack.Navigator>
  );
}
