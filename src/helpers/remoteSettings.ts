import type { RemoteSettingEntry } from '@/api/contract/startRoutes';
import { SUPPORT_ADDRESS } from '@/config/textConstants';

/** Values that the operators set from afar, the same for the whole run of the app. */
export interface RemoteSettings {
  /** The form of the profile screen's picture: 1 is the usual one. */
  profileSt: number;
  supportAddress: string;
  /** 1 turns the download of whole histories off. */
  fullHistoryOff: number;
}

const DEFAULTS: RemoteSettings = {
  profileSt: 1,
  supportAddress: SUPPORT_ADDRESS,
  fullHistoryOff: 0,
};

let settings = DEFAULTS;

export const remoteSettings = (): RemoteSettings => settings;

/** The first entry of that name counts. */
export const pickRemoteValue = (
  entries: readonly RemoteSettingEntry[],
  name: string,
  fallback: unknown,
): unknown => entries.find((entry) => entry.name === name)?.value ?? fallback;

export function holdRemoteSettings(entries: readonly RemoteSettingEntry[]): void {
  const whole = (name: 'profileSt' | 'fullHistoryOff') =>
    Number.parseInt(String(pickRemoteValue(entries, name, DEFAULTS[name])), 10);
  settings = {
    profileSt: whole('profileSt'),
    supportAddress: String(pickRemoteValue(entries, 'supportAddress', DEFAULTS.supportAddress)),
    fullHistoryOff: whole('fullHistoryOff'),
  };
}
