/*
 * Draws the title band and chooses the balances under it by the screen's name. Balances come from
 * the store through useBalances, and Dol takes a detour through useDelayedDol before PointRow
 * shows it. Whether the screen has focus steers the rest: figures count up, purchases are told and
 * rewards are checked just for the screen in view. The open state of the energy offer lives here,
 * since the plus button sets it and the offer itself clears it.
 */
import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { light } from '@/components/ScreenBackground';
import { useUserKind } from '@/components/useUserKind';
import { GAME_SCREEN_NAMES, type GameScreenName } from '@/config/game/gameScreenNames';
import { POPUP_KINDS } from '@/config/game/popups';
import type { Routes } from '@/config/routes';
import { colors, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { cssBackground } from '@/platform/cssBackground';
import { useAppSelector } from '@/store';
import { useActivityReward } from '@/views/velmo/activity/activityReward';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import { useOutcome } from '@/views/velmo/components/useOutcome';
import { AdRewardOffer } from './AdRewardOffer';
import { GameHeaderImage } from './GameHeaderImage';
import { bandHeight, chipHeight, logoSize, titleHeight } from './headerLayout';
import { PointRow } from './PointRow';
import { StatusGrid } from './StatusGrid';
import { useBalances } from './useBalances';
import { type ResultProps, useDelayedDol } from './useDelayedDol';

/**
 * Besides the name, the screen hands over its results, which go on to useDelayedDol untouched.
 */
interface GameHeaderProps extends ResultProps {
  /** The title. It also decides what the header shows. */
  name: GameScreenName;
  testID?: string;
}

/** The band at the top of the game's screens, with the title and the player's balances. */
export function GameHeader({ name, testID, ...results }: GameHeaderProps) {
  const isFocused = useIsFocused();
  const metrics = useGameMetrics();
  const { top, left, right } = useSafeAreaInsets();
  const [isOffering, setIsOffering] = useState(false);
  const balances = useBalances();
  const Dol = useDelayedDol(balances.Dol ?? 0, name, results, isFocused);
  useEnergyPurchase(isFocused);
  useRewardCheck(isFocused);

  // The home gets the grid, the account screen gets the title alone, and the other screens get the
  // row of points.
  const isHome = name === GAME_SCREEN_NAMES.home;
  const hasPoints = !isHome && name !== GAME_SCREEN_NAMES.account;
  // The height of a view includes its padding, so the safe area at the top takes room from the
  // content. That is why chipHeight is also told top, along with the number of rows: two for the
  // grid and one for the points.
  const padding = { paddingTop: top, paddingLeft: left, paddingRight: right };
  // In the balances for PointRow, Dol has to come after the spread, or the plain figure would win
  // over the delayed one. The grid on the home gets the balances as they are. The offer is mounted
  // on every screen that has the header, and shows once isOffering is true.
  return (
    <View style={[styles.band, { height: bandHeight(metrics, name) }, padding]}>
      <View style={[styles.title, { height: titleHeight(metrics) }]}>
        {isHome && <LogoButton />}
        <AppText
          accessibilityRole="header"
          weight="bold"
          maxFontSizeMultiplier={1}
          testID={testID}
          style={styles.titleText}
        >
          {name}
        </AppText>
      </View>
      {isHome && (
        <StatusGrid
          balances={balances}
          isSeen={isFocused}
          chipHeight={chipHeight(metrics, name, 2, top)}
        />
      )}
      {hasPoints && (
        <PointRow
          balances={{ ...balances, Dol }}
          isSeen={isFocused}
          chipHeight={chipHeight(metrics, name, 1, top)}
          onPlus={() => setIsOffering(!isOffering)}
        />
      )}
      <AdRewardOffer typeAds="energy" openNotice={isOffering} setOpenNotice={setIsOffering} />
    </View>
  );
}

/** Leads to the rest of the app. Users without identity verification need an active wallet there. */
function LogoButton() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<Routes>>();
  const { isKycUser } = useUserKind();
  const size = logoSize(useGameMetrics());
  // Compared with true, so that a wallet whose state isn't known yet counts as inactive.
  const hasWallet = useAppSelector((state) => state.userVelmoReducer.isActiveWallet === true);
  const isSignedIn = useAppSelector(({ account }) => !!account.token);
  // A verified user passes at once. One without verification needs both an active wallet and a
  // token, so a wallet alone isn't enough. The check stands after the hooks, because these must
  // run in the same order at each render.
  if (!isKycUser && !(hasWallet && isSignedIn)) return null;
  return (
    <IconButton
      source={GameHeaderImage}
      width={size}
      height={size}
      label={t('spoken.toMainPages')}
      onPress={() => navigation.navigate('MainTabs')}
      style={styles.logo}
    />
  );
}

/** Says how buying energy has ended. Other purchases are told by the screens that offer them. */
function useEnergyPurchase(isFocused: boolean): void {
  // The answer doesn't say here what was bought, so the type of the purchase window decides
  // whether it concerns energy.
  const answer = useAppSelector((state) => state.userVelmoReducer.successBuyItem);
  const isEnergy = useAppSelector(
    (state) => state.statusVelmoReducer.typeModal === POPUP_KINDS.buyEnergy,
  );
  // While this is inactive, the answer stays untold until the screen has focus again.
  useOutcome(answer, { isActive: isFocused && isEnergy });
}

/** Checks at each change of the tab whether the activity has ended, because no timer does. */
function useRewardCheck(isFocused: boolean): void {
  const isKnown = useAppSelector((state) => state.statusVelmoReducer.showReward);
  // Turns true when the screen gains focus, which starts the check. Once the reward is known it
  // stays false, so later changes of the tab don't check again.
  useActivityReward(isFocused && !isKnown);
}

/**
 * The logo is placed outside the flow, so the title stays in the middle whether or not the button
 * is there.
 */
const styles = StyleSheet.create({
  band: {
    borderBottomStartRadius: radius.band,
    borderBottomEndRadius: radius.band,
    backgroundColor: colors.raised,
    ...cssBackground([light(colors.glowViolet, '75% 120%', '88% 0%')]),
  },
  title: { alignItems: 'center', justifyContent: 'center' },
  titleText: { fontSize: 30, lineHeight: 36 },
  logo: { position: 'absolute', start: 32, zIndex: 1 },
});
