/*
 * Gives the lucky box, its reward modal, the two-tab page and the loading cover a place where
 * buttons can call them up. Two buttons switch the box's availability in the store, and three
 * choose a reward by its index, which opens the modal. The rest navigate or raise the cover for a
 * moment. The navigator holds the guide and the two-tab page beside the starting page, so that
 * moves between them work.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { useTimeout } from '@/components/useTimeout';
import { luckyBoxRewardViews } from '@/config/luckyBoxRewards';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { adRewardActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { LuckyBoxEntry } from '@/views/luckyBox/LuckyBoxEntry';
import LuckyBoxGuideScreen from '@/views/luckyBox/LuckyBoxGuideScreen';
import { LuckyBoxRewardModal } from '@/views/luckyBox/LuckyBoxRewardModal';
import { LoadingOverlay } from '@/views/velmo/twoTab/LoadingOverlay';
import TwoTabView from '@/views/velmo/twoTab/TwoTabView';
import { Providers } from './Providers';

const Stack = createNativeStackNavigator<Routes>();

/**
 * Replaces what a service would answer: the box's availability is written straight to the store.
 */
const offer = (isAvailable: boolean) =>
  store.dispatch(adRewardActions.loadedRewardsIron({ luckyBox: { isAvailable } }));

/**
 * The type is taken from `LuckyBoxEntry`, so `navigation` can be passed on to it without a cast.
 */
function Links({ navigation }: { navigation: Parameters<typeof LuckyBoxEntry>[0]['navigation'] }) {
  const { t } = useTranslation();
  // Undefined means that no reward is open. Zero is a valid index, so the check has to compare
  // with undefined and not test for truth.
  const [opened, setOpened] = useState<number>();
  const [isCovered, setIsCovered] = useState(false);
  // The delay is 2000 while the cover is up and null otherwise; the callback takes the cover down.
  useTimeout(() => setIsCovered(false), isCovered ? 2000 : null);
  const rewards = luckyBoxRewardViews(t);
  // Falls back to the first reward so that the modal stays mounted while closed, with `isRewarded`
  // false. An index beyond the list would give undefined, and no modal would be rendered.
  const reward = rewards[opened ?? 0];
  const links = {
    'A box': () => offer(true),
    'No box': () => offer(false),
    // This index and the two below depend on the order of `luckyBoxRewardViews`; if that list is
    // reordered, the buttons open other rewards.
    Kova: () => setOpened(0),
    Score: () => setOpened(4),
    Land: () => setOpened(10),
    'Two tabs': () => navigation.navigate('TwoTabView'),
    Cover: () => setIsCovered(true),
  };
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.links}>
        <LuckyBoxEntry navigation={navigation} />
        {Object.entries(links).map(([title, onPress]) => (
          <AppButton
            key={title}
            title={title}
            type={BUTTON_TYPE.cancel}
            size="page"
            onPress={onPress}
          />
        ))}
        {reward && (
          <LuckyBoxRewardModal
            isRewarded={opened !== undefined}
            reward={reward}
            onReceiveItem={() => setOpened(undefined)}
          />
        )}
      </ScrollView>
      {isCovered && <LoadingOverlay />}
    </>
  );
}

const Page = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Home" component={Links} />
    <Stack.Screen name="LuckyBoxGuide" component={LuckyBoxGuideScreen} />
    <Stack.Screen name="TwoTabView" component={TwoTabView} />
  </Stack.Navigator>
);

/** What no page of the app opens yet: the lucky box with its rewards, two empty pages, and a cover. */
export default function LuckyBox() {
  return <Providers page={Page} />;
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.ground },
  links: { alignItems: 'center', gap: spacing.small, padding: spacing.side },
});
