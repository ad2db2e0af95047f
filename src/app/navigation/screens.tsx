import { comingScreen } from '@/components/ComingScreen';
import { lazyScreen } from '@/components/lazyScreen';

/** The screens of the app's own navigators, with placeholders for those of later versions. */

const comingPage = (name: string) =>
  comingScreen(name, { title: 'Back', open: (navigation) => navigation.goBack() });

export const SignInNavigator = lazyScreen(() => import('@/views/signin/SignInNavigator'));
export const AccountStack = lazyScreen(() => import('@/views/account/AccountStack'));
export const GameRoot = lazyScreen(() => import('@/views/velmo/entrance/GameRoot'));

export const HomeScreen = lazyScreen(() => import('@/views/home/HomeScreen'));
export const KycStack = comingPage('Identity verification');
export const LandScreen = comingPage('The land map');
export const LuckyBoxGuideScreen = lazyScreen(() => import('@/views/luckyBox/LuckyBoxGuideScreen'));
export const ReferralRewardPage = comingPage('The reward for invitations');
export const AdRewardPage = comingPage('The reward for watching');
export const ScoreNoticeListPage = comingPage('The list of score notices');
export const ProfileScreen = comingPage('Your profile');
export const SettingsPage = comingPage('The page for your settings');
export const PasswordScreen = lazyScreen(() => import('@/views/account/password/PasswordScreen'));

export const WhitepaperPage = comingPage('The whitepaper');
export const WebsitePage = comingPage('The page about our website');
export const TermsPage = comingPage('The page with the terms of use');
export const FaqPage = comingPage('The page with answers to your questions');
export const AboutKycPage = comingPage('The page about identity verification');
export const KycDirectWithdrawPage = comingPage('The page to withdraw your verification');

export const WalletStack = lazyScreen(() => import('@/views/wallet/WalletStack'));
export const InvitedListStack = comingPage('The list of invited friends');
export const AttendanceNavigator = comingPage('The attendance calendar');
