import { buildNumber, versionText } from '@/platform/buildConfiguration';
import { localServicesOrigin } from '@/platform/localServices';
import { SERVICE_PATHS, type ServiceName } from './servicePaths';

/**
 * The build's settings. A setting is read from `EXPO_PUBLIC_…`, listed in `.env.example`; without
 * it the local services answer.
 */

export * from './serviceSettings';

const local = (service: ServiceName): string => localServicesOrigin + SERVICE_PATHS[service];

// Base addresses. A request appends its path, which begins with a slash.
export const MAIN_API_URL: string = process.env.EXPO_PUBLIC_MAIN_API_URL ?? local('main');
export const ACCOUNT_API_URL: string = process.env.EXPO_PUBLIC_ACCOUNT_API_URL ?? local('account');
export const WALLET_API_URL: string = process.env.EXPO_PUBLIC_WALLET_API_URL ?? local('wallet');
/** Sends codes in text messages, and tells whose number it is. */
export const PHONE_SIGN_IN_URL: string =
  process.env.EXPO_PUBLIC_PHONE_SIGN_IN_URL ?? local('phone');
export const KYC_API_URL: string = process.env.EXPO_PUBLIC_KYC_API_URL ?? local('kyc');
export const GAME_API_URL: string = process.env.EXPO_PUBLIC_GAME_API_URL ?? local('game');
export const GAME_API_URL_ALT: string =
  process.env.EXPO_PUBLIC_GAME_API_URL_ALT ?? local('gameAlt');
export const TOKENIZE_API_URL: string =
  process.env.EXPO_PUBLIC_TOKENIZE_API_URL ?? local('tokenizing');
export const NOTICE_API_URL: string = process.env.EXPO_PUBLIC_NOTICE_API_URL ?? local('notice');
export const SETTINGS_URL: string = process.env.EXPO_PUBLIC_SETTINGS_URL ?? local('settings');
export const VERSION_CHECK_URL: string =
  process.env.EXPO_PUBLIC_VERSION_CHECK_URL ?? local('version');
export const IMAGE_BASE_URL: string = process.env.EXPO_PUBLIC_IMAGE_BASE_URL ?? local('images');

const KINDS_API_URL: string = process.env.EXPO_PUBLIC_KINDS_API_URL ?? local('kinds');

/** Each asset kind has a wallet service of its own. */
export const KIND_API_URLS = {
  sKova: `${KINDS_API_URL}/sKova`,
  aKova: `${KINDS_API_URL}/aKova`,
  bKova: `${KINDS_API_URL}/bKova`,
  lKova: `${KINDS_API_URL}/lKova`,
  gKova: `${KINDS_API_URL}/gKova`,
  rKova: `${KINDS_API_URL}/rKova`,
  mKova: `${KINDS_API_URL}/mKova`,
  cKova: `${KINDS_API_URL}/cKova`,
  zibu: `${KINDS_API_URL}/zibu`,
} as const;

// Full addresses.
export const SERVER_CLOCK_URL: string = process.env.EXPO_PUBLIC_SERVER_CLOCK_URL ?? local('clock');
export const GAME_LAND_LIST_URL: string =
  process.env.EXPO_PUBLIC_GAME_LAND_LIST_URL ?? `${local('game')}/lands`;
/** The app asks them one after the other until one answers. */
export const TIME_SOURCE_URLS: readonly string[] = process.env.EXPO_PUBLIC_TIME_SOURCE_URLS?.split(
  ',',
) ?? [`${local('clock')}/1`, `${local('clock')}/2`, `${local('clock')}/3`];
/** A host's name or a full address. The app only starts if it answers. */
export const REACHABILITY_HOST: string =
  process.env.EXPO_PUBLIC_REACHABILITY_HOST ?? local('reachability');
/** It must end in a slash. */
export const WEBSITE_URL: string = process.env.EXPO_PUBLIC_WEBSITE_URL ?? local('website');

export const UPDATE_DEPLOYMENT_KEY: string =
  process.env.EXPO_PUBLIC_UPDATE_DEPLOYMENT_KEY ?? 'local-deployment';
/** The first part of every key file's passphrase. If it changes, old key files can't be opened. */
export const KEY_FILE_SECRET: string =
  process.env.EXPO_PUBLIC_KEY_FILE_SECRET ?? 'local-key-file-secret';
/** Push messages need the file with which a Firebase project knows the app. */
export const HAS_PUSH_MESSAGES = Boolean(process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE);
/** With `production` the land map uses the address of the production service. */
export const APP_ENV: string = process.env.EXPO_PUBLIC_APP_ENV ?? 'development';

export const APP_VERSION = versionText;
export const BUILD_NUMBER = buildNumber;

// Whether the database and the key-value store log, and whether they leave out marked records.
export const DEBUG_LOG = true;
export const DEBUG_LOG_FILTER = true;
export const STORAGE_DEBUG_LOG = true;
export const STORAGE_DEBUG_LOG_FILTER = true;
