import { comingScreen } from '@/components/ComingScreen';
import { lazyScreen } from '@/components/lazyScreen';

/** The screens of the app's own navigators, with placeholders for those of later versions. */

export const SignInNavigator = lazyScreen(() => import('@/views/signin/SignInNavigator'));
export const AccountStack = lazyScreen(() => import('@/views/account/AccountStack'));
export const GameRoot = lazyScreen(() => import('@/views/velmo/entrance/GameRoot'));

export const HomeScreen = comingScreen('Your home page', {
  title: 'Back to the game',
  // The game is still open below: go back to it instead of opening a second one.
  open: (navigation) => navigation.navigate('GameStart', undefined, { pop: true }),
});
export const MainDrawer = HomeScreen;
export const KycStack = comingScreen('Identity verification');
export const LandScreen = comingScreen('The land map');
export const LuckyBoxGuideScreen = lazyScreen(() => import('@/views/luckyBox/LuckyBoxGuideScreen'));
export const ReferralRewardPage = comingScreen('The reward for invitations');
export const AdRewardPage = comingScreen('The reward for watching');
export const ScoreNoticeListPage = comingScreen('The list of score notices');
export const ProfileScreen = comingScreen('Your profile');
export const PasswordScreen = lazyScreen(() => import('@/views/account/password/PasswordScreen'));

export const WalletStack = lazyScreen(() => import('@/views/wallet/WalletStack'));
export const InvitedListStack = comingScreen('The list of invited friends');
export const AttendanceNavigator = comingScreen('The attendance calendar');
