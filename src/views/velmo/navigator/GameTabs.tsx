import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { screenLayout } from '@/components/screenLayout';
import type { Routes } from '@/config/routes';
import { useBackKey } from '@/platform/useBackKey';
import { GameMenu } from '@/views/velmo/menu/GameMenu';
import {
  ActivityScreen,
  FightScreen,
  GameAccountScreen,
  GameHistoryScreen,
  GameHomeScreen,
  GameLandListScreen,
  InventoryScreen,
  LeaderboardScreen,
  SpinScreen,
  TwoTabView,
} from './gameScreens';

const Tab = createBottomTabNavigator<Routes>();

export function GameTabs() {
  // Nobody leaves the game by this key. On the pages above the tabs it goes back as usual.
  useBackKey(() => true);
  return (
    <Tab.Navigator
      tabBar={({ navigation }) => <GameMenu navigation={navigation} />}
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false }}
    >
      <Tab.Screen name="GameHomeScreen" component={GameHomeScreen} />
      <Tab.Screen name="InventoryScreen" component={InventoryScreen} />
      <Tab.Screen name="ActivityScreen" component={ActivityScreen} />
      <Tab.Screen name="SpinScreen" component={SpinScreen} />
      <Tab.Screen name="LeaderboardScreen" component={LeaderboardScreen} />
      <Tab.Screen name="GameHistoryScreen" component={GameHistoryScreen} />
      <Tab.Screen name="GameAccountScreen" component={GameAccountScreen} />
      <Tab.Screen name="FightScreen" component={FightScreen} />
      <Tab.Screen name="TwoTabView" component={TwoTabView} />
      <Tab.Screen name="GameLandListScreen" component={GameLandListScreen} />
    </Tab.Navigator>
  );
}
