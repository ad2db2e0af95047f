/*
 * Opens the registration profile page with a ready-made profile, in a stack that also holds the
 * sign-in and email entry pages, so that navigation to those two finds a target. The query string
 * picks the user and, by a token, the kind of registration. It is read once, while the module
 * loads.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { OverlayLayer } from '@/app/overlay/OverlayLayer';
import type { Routes } from '@/config/routes';
import EmailEntryScreen from '@/views/account/emailEntry/EmailEntryScreen';
import RegistrationProfilePage from '@/views/registration/RegistrationProfilePage';
import { PROFILE_COMPLETION_TYPE } from '@/views/signin/signInPage/profileCompletion';
import { SignInPage } from '@/views/signin/signInPage/SignInPage';
import { Providers } from './Providers';

/**
 * The default applies when `userId` is absent, not when it is present but empty. Without `token`,
 * both `token` and the `type` derived from it below stay undefined.
 */
const { userId = 'newcomer1', token } = Object.fromEntries(
  new URLSearchParams(globalThis.location.search),
);

/** With a token in the address, the account already exists and only lacks its profile. */
const profile = {
  userId,
  witness: 'alice',
  nationality: 'VN',
  countryName: 'Vietnam',
  gender: 0,
  name: 'Nguyen Thi Mai',
  birthName: 'Nguyễn_Thị_Mai',
  birthday: '1999-12-31',
  password: 'sunny2026',
  showsName: true,
  token,
  type: token && PROFILE_COMPLETION_TYPE,
};

const Stack = createNativeStackNavigator<Routes>();

const Pages = () => (
  <OverlayLayer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name="RegistrationProfilePage"
        component={RegistrationProfilePage}
        initialParams={profile}
      />
      <Stack.Screen name="SignInPage" component={SignInPage} />
      <Stack.Screen name="EmailEntry" component={EmailEntryScreen} />
    </Stack.Navigator>
  </OverlayLayer>
);

export default function Registration() {
  return <Providers page={Pages} />;
}
