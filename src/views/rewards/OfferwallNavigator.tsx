import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import { OfferwallPage } from './OfferwallPage';

const Stack = createNativeStackNavigator<{ OfferwallPage: undefined }>();

/** No page opens it yet: it needs a partner whose missions users could complete. */
export const OfferwallNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={usePageOptions()}>
    <Stack.Screen name="OfferwallPage" component={OfferwallPage} />
  </Stack.Navigator>
);
