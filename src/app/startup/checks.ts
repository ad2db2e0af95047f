import {
  remoteSettingsRoute,
  type SettingSwitches,
  versionRoute,
} from '@/api/contract/startRoutes';
import { post } from '@/api/http';
import { SETTINGS_SECRET, SETTINGS_URL, VERSION_CHECK_URL } from '@/config/appConfig';
import { inTime } from '@/helpers/inTime';
import { logFailure } from '@/helpers/logFailure';
import { holdRemoteSettings } from '@/helpers/remoteSettings';

/** The number by which the service knows this line of the app. */
const VERSION_LINE = 1;

/** How long the start waits for an answer that it can do without. */
const PATIENCE_MS = 5000;

/** Without an answer every value keeps its default. */
export async function fetchRemoteSettings(): Promise<void> {
  try {
    const request = post(SETTINGS_URL, remoteSettingsRoute, { secret: SETTINGS_SECRET });
    holdRemoteSettings((await inTime(request, PATIENCE_MS)).data.data);
  } catch (error) {
    logFailure('remote settings', error);
    holdRemoteSettings([]);
  }
}

/** What the service says of this version, or nothing. */
export async function fetchVersionSwitches(): Promise<Partial<SettingSwitches> | undefined> {
  try {
    const request = post(VERSION_CHECK_URL, versionRoute, { version: VERSION_LINE });
    return (await inTime(request, PATIENCE_MS)).data.data;
  } catch (error) {
    logFailure('version check', error);
    return undefined;
  }
}
