/*
 * Offers a start page with one button for each reward page, and a stack that holds their screens.
 * A table of titles and route names drives the buttons: a press passes the route name to the
 * navigator, which looks up the screen registered under it. Providers supplies the store and the
 * outer navigation container.
 */
import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { OverlayLayer } from '@/app/overlay/OverlayLayer';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { ScreenBackground } from '@/components/ScreenBackground';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import AdRewardPage from '@/views/rewards/ads/AdRewardPage';
import { OfferwallNavigator } from '@/views/rewards/OfferwallNavigator';
import ScoreNoticeListPage from '@/views/rewards/ScoreNoticeListPage';
import { Providers } from './Providers';

const Stack = createNativeStackNavigator<Routes>();

/**
 * Keys are button titles and values are route names, so a new entry also needs a screen of that
 * name in the stack below. `as const` keeps the names as literal types, which `navigate` needs to
 * check them against Routes.
 */
const LINKS = { Advertisements: 'RewardedAd', Notices: 'ScoreAd', Missions: 'Game' } as const;

const Links = ({ navigation }: NativeStackScreenProps<Routes, 'Home'>) => (
  <View style={styles.page}>
    <ScreenBackground />
    {Object.entries(LINKS).map(([title, route]) => (
      <AppButton
        key={title}
        title={title}
        type={BUTTON_TYPE.cancel}
        size="page"
        onPress={() => navigation.navigate(route)}
      />
    ))}
  </View>
);

/**
 * No initial route is named, so the first screen listed, Home, is the one that opens.
 */
const Page = () => (
  <OverlayLayer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Home" component={Links} />
      <Stack.Screen name="RewardedAd" component={AdRewardPage} />
      <Stack.Screen name="ScoreAd" component={ScoreNoticeListPage} />
      {/* The offer wall has no route in the app, so it borrows one. */}
      <Stack.Screen name="Game" component={OfferwallNavigator} />
    </Stack.Navigator>
  </OverlayLayer>
);

/** The rewards that no page of the app opens: they need an advertisement network. */
export default function Rewards() {
  return <Providers page={Page} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: spacing.small, padding: spacing.side },
});
