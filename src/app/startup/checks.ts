import type { HttpAnswer } from '@/api/contract/outcome';
import {
  remoteSettingsRoute,
  type SettingSwitches,
  versionRoute,
} from '@/api/contract/startRoutes';
import { post } from '@/api/http';
import { SETTINGS_SECRET, SETTINGS_URL, VERSION_CHECK_URL } from '@/config/appConfig';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';
import { holdRemoteSettings } from '@/helpers/remoteSettings';
import { deviceLocale } from '@/platform/locale';
import { languageOfLocale } from './startLanguage';

/** The number by which the service knows this line of the app. */
const VERSION_LINE = 1;

/** How long the start waits for an answer that it can do without. */
const PATIENCE_MS = 5000;

const answerInTime = <Body>(request: Promise<HttpAnswer<Body>>): Promise<HttpAnswer<Body>> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), PATIENCE_MS);
    request.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/** Without an answer every value keeps its default. */
export async function fetchRemoteSettings(): Promise<void> {
  try {
    const request = post(SETTINGS_URL, remoteSettingsRoute, { secret: SETTINGS_SECRET });
    holdRemoteSettings((await answerInTime(request)).data.data);
  } catch (error) {
    logFailure('remote settings', error);
    holdRemoteSettings([]);
  }
}

/** What the service says of this version, or nothing. */
export async function fetchVersionSwitches(): Promise<Partial<SettingSwitches> | undefined> {
  try {
    const request = post(VERSION_CHECK_URL, versionRoute, { version: VERSION_LINE });
    return (await answerInTime(request)).data.data;
  } catch (error) {
    logFailure('version check', error);
    return undefined;
  }
}

/** The language chosen last time, else the phone's. */
export async function startLanguage(): Promise<string> {
  const stored = await keyValueStore.get(STORAGE_KEYS.APP_LANGUAGE).catch(() => null);
  return stored || languageOfLocale(deviceLocale());
}
