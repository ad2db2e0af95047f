/*
 * Holds the stack of the attendance screens, which opens on `AttendanceHome` and can push
 * `AttendanceRules` over it. The route names come from `Routes`, so a name used here must also
 * exist in that type.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import type { Routes } from '@/config/routes';
import AttendancePage from './AttendancePage';
import AttendanceScoreRulesPage from './AttendanceScoreRulesPage';

const Stack = createNativeStackNavigator<Routes>();

export default function AttendanceNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="AttendanceHome"
      screenLayout={screenLayout}
      screenOptions={usePageOptions()}
    >
      <Stack.Screen name="AttendanceHome" component={AttendancePage} />
      <Stack.Screen name="AttendanceRules" component={AttendanceScoreRulesPage} />
    </Stack.Navigator>
  );
}
