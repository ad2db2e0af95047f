import {
  type RemoteSettingEntry,
  remoteSettingsRoute,
  versionRoute,
} from '@/api/contract/startRoutes';
import { post } from '@/api/http';
import { SETTINGS_SECRET, SETTINGS_URL, VERSION_CHECK_URL } from '@/config/appConfig';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { inTime } from '@/helpers/inTime';
import { logFailure } from '@/helpers/logFailure';
import { holdRemoteSettings, remoteSettings } from '@/helpers/remoteSettings';
import { setLocalBoolean } from '@/helpers/storageService';
import type { AppDispatch } from '@/store';
import { settingActions } from '@/store/actionCreators';

/** The number by which the service knows this line of the app. */
const VERSION_LINE = 1;

/** How long the start waits for an answer that it can do without. What comes later still counts. */
const PATIENCE_MS = 5000;

/** Takes what the operators have set, or the app's own values where they have set nothing. */
function takeSettings(entries: readonly RemoteSettingEntry[]): void {
  holdRemoteSettings(entries);
  const fullHistory = remoteSettings().fullHistoryOff !== 1;
  setLocalBoolean(STORAGE_KEYS.FULL_HISTORY_FLAG_KEY, fullHistory).catch((error) =>
    logFailure('history switch', error),
  );
}

/** Never rejects. */
export async function fetchRemoteSettings(): Promise<void> {
  const taken = post(SETTINGS_URL, remoteSettingsRoute, { secret: SETTINGS_SECRET }).then(
    ({ data }) => takeSettings(data.data),
  );
  try {
    await inTime(taken, PATIENCE_MS);
  } catch (error) {
    logFailure('remote settings', error);
    takeSettings([]);
  }
}

/**
 * Fetches the switches for this version, and tells whether to ask for an update. When they come too
 * late for that question, it waits for the next start. Never rejects.
 */
export async function checkVersion(dispatch: AppDispatch): Promise<boolean> {
  const applied = post(VERSION_CHECK_URL, versionRoute, { version: VERSION_LINE }).then(
    ({ data: { data: switches } }) => {
      if (switches) dispatch(settingActions.settingIOS(switches));
      return switches?.updateVersion === true;
    },
  );
  try {
    return await inTime(applied, PATIENCE_MS);
  } catch (error) {
    logFailure('version check', error);
    return false;
  }
}
