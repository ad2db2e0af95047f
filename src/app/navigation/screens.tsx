import { ComingScreen } from '@/components/ComingScreen';
import { lazyScreen } from '@/components/lazyScreen';

/** Screens that stand under their final names and come with later versions. */
const coming = (name: string) => () => <ComingScreen name={name} />;

export const SignInNavigator = lazyScreen(() => import('@/views/signin/SignInNavigator'));
export const AccountStack = lazyScreen(() => import('@/views/account/AccountStack'));
export const GameRoot = coming('The game');

export const HomeScreen = coming('Your home page');
export const MainDrawer = HomeScreen;
export const KycStack = coming('Identity verification');
export const LandScreen = coming('The land map');
export const LuckyBoxGuideScreen = coming('The lucky box');
export const ReferralRewardPage = coming('The reward for invitations');
export const AdRewardPage = coming('The reward for watching');
export const ScoreNoticeListPage = coming('The list of score notices');
export const ProfileScreen = coming('Your profile');
export const PasswordScreen = lazyScreen(() => import('@/views/account/password/PasswordScreen'));

export const WalletStack = coming('The wallet');
export const InvitedListStack = coming('The list of invited friends');
export const AttendanceNavigator = coming('The attendance calendar');
