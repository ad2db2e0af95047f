import {
  type RemoteSettingEntry,
  remoteSettingsRoute,
  versionRoute,
} from '@/api/contract/startRoutes';
import { postForApp } from '@/api/http';
import {
  REACHABILITY_HOST,
  SETTINGS_SECRET,
  SETTINGS_URL,
  VERSION_CHECK_URL,
} from '@/config/appConfig';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { resolveHost } from '@/helpers/hostLookup';
import { logFailure } from '@/helpers/logFailure';
import { remoteSettings, setRemoteSettings } from '@/helpers/remoteSettings';
import { setLocalBoolean } from '@/helpers/storage/storageService';
import { fetchDateTimeSync } from '@/helpers/time/clockCheck';
import { withTimeout } from '@/helpers/time/timeout';
import { checksVersionAtStart } from '@/platform/platformName';
import type { AppDispatch } from '@/store';
import { settingActions } from '@/store/actionCreators';

/** The version service knows each app by a number. This is ours. */
const VERSION_LINE = 1;

/** The start waits this long for each of the first two answers. A later one is still used when it comes. */
const TIMEOUT_MS = 5000;
/** How long anybody may take to answer before the start says that there is no connection. */
const CONNECTION_MS = 10_000;

/**
 * Asks all that the start has to know. On a slow line each answer takes seconds, so the requests go out together,
 * and the start then uses one answer after the other.
 */
export function sendStartRequests() {
  const askedAt = Date.now();
  const settings = postForApp(SETTINGS_URL, remoteSettingsRoute, { secret: SETTINGS_SECRET });
  // One lost request is no proof that there is no connection.
  const isAnswered = () => withTimeout(settings, askedAt + CONNECTION_MS - Date.now());
  const requests = {
    settings,
    version: checksVersionAtStart()
      ? postForApp(VERSION_CHECK_URL, versionRoute, { version: VERSION_LINE })
      : undefined,
    connection: resolveHost(REACHABILITY_HOST).catch(isAnswered),
    clock: fetchDateTimeSync(STORAGE_KEYS.SERVER_CLOCK_KEY),
  };
  // One may fail before its turn comes, when nobody waits for it yet.
  Promise.allSettled(Object.values(requests));
  return requests;
}

export type StartRequests = ReturnType<typeof sendStartRequests>;

/** The app's own values take the place of settings that the operators haven't made. */
function takeSettings(entries: readonly RemoteSettingEntry[]): void {
  setRemoteSettings(entries);
  const fullHistory = remoteSettings().fullHistoryOff !== 1;
  setLocalBoolean(STORAGE_KEYS.FULL_HISTORY_FLAG_KEY, fullHistory).catch((error) =>
    logFailure('history switch', error),
  );
}

/** Never rejects. */
export async function fetchRemoteSettings({ settings }: Pick<StartRequests, 'settings'>) {
  try {
    await withTimeout(
      settings.then(({ data }) => takeSettings(data.data)),
      TIMEOUT_MS,
    );
  } catch (error) {
    logFailure('remote settings', error);
    takeSettings([]);
  }
}

/**
 * Takes the feature flags, which turn parts of the app on and off, and tells whether to offer an update. If the
 * answer comes after the start has gone on, the flags are still applied, and the update is offered at the next
 * start. Never rejects.
 */
export async function checkVersion(
  { version }: Pick<StartRequests, 'version'>,
  dispatch: AppDispatch,
): Promise<boolean> {
  if (!version) return false;
  const applied = version.then(({ data: { data: switches } }) => {
    if (switches) dispatch(settingActions.settingIOS(switches));
    return switches?.updateVersion === true;
  });
  try {
    return await withTimeout(applied, TIMEOUT_MS);
  } catch (error) {
    logFailure('version check', error);
    return false;
  }
}
