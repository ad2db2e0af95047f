import { lazyScreen } from '@/components/lazyScreen';

/** The screens of the app's own navigators. */

export const SignInNavigator = lazyScreen(() => import('@/views/signin/SignInNavigator'));
export const AccountStack = lazyScreen(() => import('@/views/account/AccountStack'));
export const GameRoot = lazyScreen(() => import('@/views/velmo/entrance/GameRoot'));

export const HomeScreen = lazyScreen(() => import('@/views/home/HomeScreen'));
export const KycStack = lazyScreen(() => import('@/views/kyc/KycStack'));
export const LandScreen = lazyScreen(() => import('@/views/land/LandScreen'));
export const LuckyBoxGuideScreen = lazyScreen(() => import('@/views/luckyBox/LuckyBoxGuideScreen'));
export const ReferralRewardPage = lazyScreen(() => import('@/views/rewards/ReferralRewardPage'));
export const AdRewardPage = lazyScreen(() => import('@/views/rewards/ads/AdRewardPage'));
export const ScoreNoticeListPage = lazyScreen(() => import('@/views/rewards/ScoreNoticeListPage'));
export const ProfileScreen = lazyScreen(() => import('@/views/profile/ProfileScreen'));
export const ProfileUpdatePage = lazyScreen(
  () => import('@/views/profile/update/ProfileUpdatePage'),
);
export const SettingsPage = lazyScreen(() => import('@/views/settings/SettingsPage'));
export const PasswordScreen = lazyScreen(() => import('@/views/account/password/PasswordScreen'));

export const WhitepaperPage = lazyScreen(() => import('@/views/content/whitepaper/WhitepaperPage'));
export const WebsitePage = lazyScreen(() => import('@/views/content/website/WebsitePage'));
export const TermsPage = lazyScreen(() => import('@/views/content/terms/TermsPage'));
export const FaqPage = lazyScreen(() => import('@/views/content/faq/FaqPage'));
export const AboutKycPage = lazyScreen(() => import('@/views/kyc/about/AboutKycPage'));
export const KycDirectWithdrawPage = lazyScreen(
  () => import('@/views/kyc/withdraw/KycDirectWithdrawPage'),
);

export const WalletStack = lazyScreen(() => import('@/views/wallet/WalletStack'));
export const InvitedListStack = lazyScreen(() => import('@/views/invited/InvitedListStack'));
export const AttendanceNavigator = lazyScreen(
  () => import('@/views/attendance/AttendanceNavigator'),
);
