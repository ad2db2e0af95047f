import type { RemoteSettingEntry } from '@/api/contract/startRoutes';
import { SUPPORT_ADDRESS } from '@/config/textConstants';

/** The remote configuration: values that the operators can change without a new version of the app. */
interface RemoteSettings {
  /** Which form the picture on the profile screen has. 1 is the usual one. */
  profileSt: number;
  supportAddress: string;
  /** 1 means that the app must not download whole histories. */
  fullHistoryOff: number;
}

const DEFAULTS: RemoteSettings = {
  profileSt: 1,
  supportAddress: SUPPORT_ADDRESS,
  fullHistoryOff: 0,
};

let settings = DEFAULTS;

export const remoteSettings = (): RemoteSettings => settings;

/** If the list has a name twice, the first entry counts. */
const pickRemoteValue = (
  entries: readonly RemoteSettingEntry[],
  name: string,
  fallback: unknown,
): unknown => entries.find((entry) => entry.name === name)?.value ?? fallback;

export function setRemoteSettings(entries: readonly RemoteSettingEntry[]): void {
  const whole = (name: 'profileSt' | 'fullHistoryOff') =>
    Number.parseInt(String(pickRemoteValue(entries, name, DEFAULTS[name])), 10);
  settings = {
    profileSt: whole('profileSt'),
    supportAddress: String(pickRemoteValue(entries, 'supportAddress', DEFAULTS.supportAddress)),
    fullHistoryOff: whole('fullHistoryOff'),
  };
}
