import type { SettingSwitches } from '@/api/contract/startRoutes';
import type { LanguageCode } from '@/config/languages';
import { actionBuilders, createReducer } from '../actionBuilders';

type Orientation = 'portrait' | 'landscape';

const DEFAULT_SWITCHES: SettingSwitches = {
  version: 1,
  vCheckClient: 1,
  updateVersion: false,
  linkUpdateIOS: 'https://velmora.example/app',
  onOffKovaCoin: 0,
  AdsLandAndKYC: { Stampbook: 0, GemBook: 0, Land: 0, KYC: 0, Pellgrove: 0 },
  registerView: { options: 0 },
  menuApp: { ProfileView: 1, WhitePaper: 0, Website: 0, TermOfUseScreen: 0, FAQ: 0, Setting: 1 },
  pageChat: { onOffChat: 0 },
  pageHome: { onOffNotification: 0, inviteBtn: 0, imageBackground: 'night' },
  pageHomeLite: { inviteBtn: 0, joinOurTelegram: 0 },
  pageInvitedList: { onOffKovaEachUser: 0, onOffClickEachUser: 0, onOffTotalCaculation: 0 },
  pageAttendance: { onOffBanner: 0 },
  walletScreen: { onOffLogoWallet: 0, onOffListBtn: 1 },
};

/** How the app is set up: its language and what the service switches on. The user's own settings are in `system.ts`. */
interface SettingState {
  language: LanguageCode;
  /** Feature flags: the service's last answer, which may leave out fields. */
  stateIos: Partial<SettingSwitches>;
  isConnected: boolean;
  orientation: Orientation;
}

const initialState: SettingState = {
  language: 'en',
  stateIos: DEFAULT_SWITCHES,
  isConnected: false,
  orientation: 'portrait',
};

const { data, set } = actionBuilders<SettingState>();

export const settingActions = {
  changeLanguage: data('CHANGE_LANGUAGE', set('language')),
  settingIOS: data('SETTING_IOS', (state, sent: Partial<SettingSwitches>) => ({
    ...state,
    stateIos: {
      version: sent.version,
      vCheckClient: sent.vCheckClient,
      updateVersion: sent.updateVersion,
      linkUpdateIOS: sent.linkUpdateIOS,
      onOffKovaCoin: sent.onOffKovaCoin,
      AdsLandAndKYC: sent.AdsLandAndKYC,
      registerView: sent.registerView,
      menuApp: sent.menuApp,
      pageChat: sent.pageChat,
      pageHome: sent.pageHome,
      pageHomeLite: sent.pageHomeLite,
      pageInvitedList: sent.pageInvitedList,
      pageAttendance: sent.pageAttendance,
      walletScreen: sent.walletScreen,
    },
  })),
  ConnectedInternet: data('CONNECTED_INTERNET', set('isConnected')),
  changeOrientation: data(
    'CHANGE_ORIENTATION',
    (state, { orientation }: Pick<SettingState, 'orientation'>) => ({ ...state, orientation }),
  ),
};

/**
 * Whether the service has switched the identity verification off. The flag is 0 by default too, but before
 * the service has answered that doesn't count.
 */
export const isKycSwitchedOff = ({ stateIos }: SettingState): boolean =>
  stateIos !== DEFAULT_SWITCHES && stateIos.AdsLandAndKYC?.KYC === 0;

export const settingReducer = createReducer(initialState, settingActions);
