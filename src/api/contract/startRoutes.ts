/*
 * Describes two requests, one for a list of named settings and one for the version check with its
 * feature flags. Neither names an encryption, so `route` makes both 'plain' and their bodies
 * travel as they are.
 */
import { type Answered, route } from './route';

export interface RemoteSettingEntry {
  name: string;
  /**
   * The type promises nothing about the value, so a reader has to narrow it first.
   */
  value: unknown;
}

export const remoteSettingsRoute = route<Answered<RemoteSettingEntry[]>>()('/values', {
  secret: 'text',
});

/** A feature flag: 1 shows a part of a screen, 0 hides it. */
type Switch = number;

/** What the version check answers: the newest version, and the feature flags. */
export interface SettingSwitches {
  version: number;
  vCheckClient: number;
  updateVersion: boolean;
  linkUpdateIOS: string;
  onOffKovaCoin: Switch;
  AdsLandAndKYC: Partial<Record<'Stampbook' | 'GemBook' | 'Land' | 'KYC' | 'Pellgrove', Switch>>;
  registerView: { options?: Switch };
  menuApp: Partial<
    Record<'ProfileView' | 'WhitePaper' | 'Website' | 'TermOfUseScreen' | 'FAQ' | 'Setting', Switch>
  >;
  pageChat: { onOffChat?: Switch };
  pageHome: { onOffNotification?: Switch; inviteBtn?: Switch; imageBackground?: string };
  pageHomeLite: { inviteBtn?: Switch; joinOurTelegram?: Switch };
  pageInvitedList: {
    onOffKovaEachUser?: Switch;
    onOffClickEachUser?: Switch;
    onOffTotalCaculation?: Switch;
  };
  pageAttendance: { onOffBanner?: Switch };
  walletScreen: { onOffLogoWallet?: Switch; onOffListBtn?: Switch };
}

/**
 * `Partial` lets an answer leave out any setting, so a missing flag is undefined, neither 1 nor 0.
 */
export const versionRoute = route<Answered<Partial<SettingSwitches>>>()('/check', {
  version: 'number',
});
