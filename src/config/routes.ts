import type { NavigatorScreenParams } from '@react-navigation/native';

/**
 * All routes of the app, with their parameters. A name always means the same screen, even if
 * several navigators have it. Some parameters are passwords or keys, so routes are never put into
 * an address or saved.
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
  MainTabs: NavigatorScreenParams<Pick<Routes, 'HomeTab'>> | None;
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
  /** After this step the signed-in app opens, in place of the page before. */
  autoEmailDetection?: boolean;
  isVelmoraApp?: boolean;
}

type EmailRoutes = {
  EmailEntry: EmailStepParams | None;
  EmailCode: EmailStepParams & { email: string };
  EmailDone: EmailStepParams | None;
};

/** Lets the page of the keys offer to share the key file. */
export const KEY_PAGE_REISSUE_TYPE = 'reissue';

export interface KeyPageParams {
  /** Already translated. */
  title: string;
  type?: typeof KEY_PAGE_REISSUE_TYPE;
  data: { privateKey: string; publicKey: string };
}

type AccountRoutes = {
  Profile: None;
  ProfileUpdate: Omit<RegistrationProfileParams, 'userId' | 'password' | 'token' | 'type'> | None;
  KeyDisplay: KeyPageParams;
  ChangePassword: { isUpdate?: boolean; isVelmoraApp?: boolean } | None;
};

type MainRoutes = {
  HomeTab: NavigatorScreenParams<Pick<Routes, 'Kyc'>> | None;
  WalletTab: None;
  ReferralTab: None;
  LandTab: None;
  AttendanceTab: None;
  /** The home of the signed-in app. Users with identity verification also get a drawer there. */
  Home: None;
  /** For users without identity verification. The others have `DrawerSettings`. */
  Settings: None;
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

/** The two pages of each transfer screen. */
export type TransferTabs = {
  TransferForm: None;
  TransferHistory: None;
};

/** The two pages of the exchange. Its history shows the asset kind with the number `coinId`. */
export type ExchangeTabs = {
  ExchangeForm: None;
  ExchangeHistory: { coin: { coinId: number } } | None;
};

/** The two pages of `TokenizingScreen`. */
export type TokenizingTabs = {
  TokenizingForm: None;
  TokenizingHistory: None;
};

type WalletRoutes = TransferTabs &
  ExchangeTabs & {
    WalletHomeScreen: None;
    TrelpingScreen: None;
    TrelpingInfoPage: None;
    TransferScreen: NavigatorScreenParams<TransferTabs> | None;
    ExchangeScreen: NavigatorScreenParams<ExchangeTabs> | None;
    AssetsListScreen: None;
    DorvikTransferScreen: NavigatorScreenParams<TransferTabs> | None;
    CKovaTransferScreen: NavigatorScreenParams<TransferTabs> | None;
    TokenizingScreen: None;
  };

type TabContentRoutes = {
  InvitedListScreen: None;
  AttendanceHome: None;
  AttendanceRules: None;
  KycFlow: None;
};

type GameRoutes = {
  GameHomeScreen: None;
  InventoryScreen: { isUpdate?: boolean } | None;
  ActivityScreen: None;
  SpinScreen: None;
  LeaderboardScreen: None;
  GameHistoryScreen: None;
  GameAccountScreen: None;
  /** Without an ID the service looks for a rival. */
  FightScreen: { id?: string } | None;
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
