/*
 * Mounts the profile update page on its own, with a fixed set of changed values handed in as the
 * route's initial parameters. The default export gives a small stack inside an overlay layer to
 * Providers, which places it within its own navigation container.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { OverlayLayer } from '@/app/overlay/OverlayLayer';
import type { Routes } from '@/config/routes';
import ProfileUpdatePage from '@/views/profile/update/ProfileUpdatePage';
import { Providers } from './Providers';

const Stack = createNativeStackNavigator<Routes>();

const CHANGED: Routes['ProfileUpdate'] = {
  witness: 'alice',
  nationality: 'CZ',
  countryName: 'Czechia',
  gender: 2,
  name: 'Julia Novak',
  birthName: 'Julia__Nováková',
  birthday: '1999-08-21',
  showsName: true,
};

/** No page of the app opens this one yet. */
const Page = () => (
  <OverlayLayer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ProfileUpdate" component={ProfileUpdatePage} initialParams={CHANGED} />
    </Stack.Navigator>
  </OverlayLayer>
);

export default function ProfileUpdate() {
  return <Providers page={Page} />;
}
