import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import type { Routes } from '@/config/routes';
import ReferralRewardPage from '@/views/rewards/ReferralRewardPage';
import { InvitedListScreen } from './InvitedListScreen';

const Stack = createNativeStackNavigator<Routes>();

export default function InvitedListStack() {
  return (
    <Stack.Navigator
      initialRouteName="InvitedListScreen"
      screenLayout={screenLayout}
      screenOptions={usePageOptions()}
    >
      <Stack.Screen name="InvitedListScreen" component={InvitedListScreen} />
      {/* The home page has it too. Here its back arrow leads to the list. */}
      <Stack.Screen name="Referral" component={ReferralRewardPage} />
    </Stack.Navigator>
  );
}
