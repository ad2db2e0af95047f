import { lazyScreen } from '@/components/lazyScreen';

/** The screens and overlays of the game. */

export const GameHomeScreen = lazyScreen(() => import('@/views/velmo/home/GameHomeScreen'));
export const InventoryScreen = lazyScreen(() => import('@/views/velmo/inventory/InventoryScreen'));
export const ActivityScreen = lazyScreen(() => import('@/views/velmo/activity/ActivityScreen'));
export const SpinScreen = lazyScreen(() => import('@/views/velmo/spin/SpinScreen'));
export const LeaderboardScreen = lazyScreen(
  () => import('@/views/velmo/leaderboard/LeaderboardScreen'),
);
export const GameHistoryScreen = lazyScreen(
  () => import('@/views/velmo/history/GameHistoryScreen'),
);
export const GameAccountScreen = lazyScreen(
  () => import('@/views/velmo/account/GameAccountScreen'),
);
export const FightScreen = lazyScreen(() => import('@/views/velmo/fight/FightScreen'));
export const TwoTabView = lazyScreen(() => import('@/views/velmo/twoTab/TwoTabView'));
export const GameLandListScreen = lazyScreen(() => import('@/views/velmo/land/GameLandListScreen'));

export const GamePasswordScreen = lazyScreen(
  () => import('@/views/velmo/account/GamePasswordScreen'),
);
export const GameTermsScreen = lazyScreen(() => import('@/views/content/terms/GameTermsScreen'));

const Nothing = () => null;

export const ItemDetailModal = lazyScreen(
  () => import('@/views/velmo/inventory/ItemDetailModal'),
  Nothing,
);
export const GameActionPopup = lazyScreen(
  () => import('@/views/velmo/popup/GameActionPopup'),
  Nothing,
);
export const WelcomePager = lazyScreen(() => import('@/views/velmo/welcome/WelcomePager'), Nothing);
export const GameBuyModal = lazyScreen(
  () => import('@/views/velmo/purchase/GameBuyModal'),
  Nothing,
);
export const StarUpgradeInfo = lazyScreen(
  () => import('@/views/velmo/upgrade/StarUpgradeInfo'),
  Nothing,
);
export const GameLoader = lazyScreen(async () => {
  // The outcome takes over from the loader, so its code has to be there by then.
  const [loader] = await Promise.all([
    import('@/views/velmo/upgrade/GameLoader'),
    StarUpgradeInfo.preload(),
  ]);
  return loader;
}, Nothing);
export const GiftOddsModal = lazyScreen(() => import('@/views/velmo/gifts/GiftOddsModal'), Nothing);
export const GiftRewardModal = lazyScreen(
  () => import('@/views/velmo/gifts/GiftRewardModal'),
  Nothing,
);
export const PhoneVerifyScreen = lazyScreen(
  () => import('@/views/velmo/phone/PhoneVerifyScreen'),
  Nothing,
);
export const PhoneCodeScreen = lazyScreen(
  () => import('@/views/velmo/phone/PhoneCodeScreen'),
  Nothing,
);
