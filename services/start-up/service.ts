import { remoteSettingsRoute, versionRoute } from '@/api/contract/startRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { SETTINGS_SECRET } from '@/config/serviceSettings';
import { Refusal } from '../server/refusal';
import { on, type Service } from '../server/service';

/** Remote settings: we can change them without a new version of the app, which has defaults for them. */
export const settingsService: Service = {
  at: SERVICE_PATHS.settings,
  operations: [
    on(remoteSettingsRoute, ({ body }) =>
      body.secret === SETTINGS_SECRET
        ? { success: true, data: [{ name: 'profileSt', value: '1' }] }
        : new Refusal(403, 'The secret is wrong.'),
    ),
  ],
};

/** The newest version of the app, and the feature flags, which show (1) or hide (0) parts of its screens. */
export const versionService: Service = {
  at: SERVICE_PATHS.version,
  operations: [
    on(versionRoute, () => ({
      success: true,
      data: {
        version: 1,
        vCheckClient: 1,
        updateVersion: false,
        onOffKovaCoin: 1,
        AdsLandAndKYC: { Stampbook: 1, GemBook: 1, Land: 1, KYC: 1, Pellgrove: 1 },
        registerView: { options: 1 },
        menuApp: {
          ProfileView: 1,
          WhitePaper: 1,
          Website: 1,
          TermOfUseScreen: 1,
          FAQ: 1,
          Setting: 1,
        },
        pageChat: { onOffChat: 0 },
        pageHome: { onOffNotification: 1, inviteBtn: 1, imageBackground: 'night' },
        pageHomeLite: { inviteBtn: 1, joinOurTelegram: 1 },
        pageInvitedList: { onOffKovaEachUser: 1, onOffClickEachUser: 1, onOffTotalCaculation: 1 },
        pageAttendance: { onOffBanner: 1 },
        walletScreen: { onOffLogoWallet: 1, onOffListBtn: 1 },
      },
    })),
  ],
};
