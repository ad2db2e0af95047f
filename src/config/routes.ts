import type { NavigatorScreenParams } from '@react-navigation/native';

/**
 * Every route of the app with what it takes. One name means one screen wherever it is registered, so
 * screens ask for a route by its name alone. Parameters carry passwords and keys: they never go into
 * an address or a saved navigation state.
 */
export type Routes = StartRoutes &
  SignInRoutes &
  EmailRoutes &
  AccountRoutes &
  MainRoutes &
  DrawerRoutes &
  WalletRoutes &
  TabContentRoutes &
  GameRoutes;

type None = undefined;

type StartRoutes = {
  Startup: None;
  StartupHome: None;
  AccountSetup: NavigatorScreenParams<Pick<Routes, 'EmailEntry'>>;
  SignIn: None;
  GameStart: None;
  MainTabs: None;
};

export interface ProfileCompletionParams {
  type: string;
  id: string;
  token: string;
  email: string;
  nationality: string;
  password: string;
}

export interface RegistrationProfileParams {
  userId: string;
  witness: string;
  nationality: string;
  countryName: string;
  gender: number;
  name: string;
  birthName: string;
  birthday: string;
  password: string;
  showsName?: boolean;
  token?: string;
  type?: string;
}

type SignInRoutes = {
  SignInPage: None;
  RegistrationForm: ProfileCompletionParams | None;
  RegistrationProfilePage: RegistrationProfileParams;
  TermsAgreementPage: ProfileCompletionParams | None;
  SecondTermsAgreementPage: ProfileCompletionParams | None;
  FindPasswordPage: { isVelmoraApp?: boolean } | None;
  ResetPasswordPage: { userId: string; userEmail: string; isVelmoraApp?: boolean };
  ResetCodePage: { userId: string; email: string; password: string };
};

export interface EmailStepParams {
  /** The step ends in the signed-in app in place of going back. */
  autoEmailDetection?: boolean;
  isVelmoraApp?: boolean;
}

type EmailRoutes = {
  EmailEntry: EmailStepParams | None;
  EmailCode: EmailStepParams & { email: string };
  EmailDone: EmailStepParams | None;
};

export interface KeyPageParams {
  title: string;
  type?: string;
  data: { privateKey: string; publicKey: string };
}

type AccountRoutes = {
  Profile: None;
  ProfileUpdate: Omit<RegistrationProfileParams, 'userId' | 'password' | 'token' | 'type'> | None;
  KeyDisplay: KeyPageParams;
  ChangePassword: { isUpdate?: boolean; isVelmoraApp?: boolean } | None;
};

type MainRoutes = {
  HomeTab: None;
  WalletTab: None;
  ReferralTab: None;
  LandTab: None;
  AttendanceTab: None;
  /** The home of the signed-in app: with a drawer around it for users with identity verification. */
  Home: None;
  Kyc: None;
  Land: None;
  LuckyBoxGuide: None;
  Referral: None;
  RewardedAd: None;
  Game: None;
  ScoreAd: None;
};

type DrawerRoutes = {
  DrawerHome: None;
  DrawerProfile: None;
  DrawerWhitepaper: None;
  DrawerWebsite: None;
  DrawerTerms: None;
  DrawerFaq: None;
  DrawerSettings: None;
  DrawerAboutKyc: None;
  DrawerKycDirectWithdraw: None;
};

type WalletRoutes = {
  WalletHomeScreen: None;
  TrelpingScreen: None;
  TrelpingInfoPage: None;
  TransferScreen: None;
  ExchangeScreen: None;
  ExchangeForm: None;
  ExchangeHistory: None;
  AssetsListScreen: None;
  DorvikTransferScreen: None;
  CKovaTransferScreen: { screen?: string } | None;
  TokenizingScreen: None;
};

type TabContentRoutes = {
  InvitedListScreen: None;
  AttendancePage: None;
  AttendanceScoreRulesPage: None;
  KycFlowScreen: None;
};

type GameRoutes = {
  GameHomeScreen: None;
  InventoryScreen: { isUpdate?: boolean } | None;
  ActivityScreen: None;
  SpinScreen: None;
  LeaderboardScreen: None;
  GameHistoryScreen: None;
  GameAccountScreen: None;
  FightScreen: None;
  TwoTabView: None;
  GameLandListScreen: None;
  GamePasswordScreen: { isUpdate?: boolean; isVelmoraApp?: boolean } | None;
  GameTermsScreen: None;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
