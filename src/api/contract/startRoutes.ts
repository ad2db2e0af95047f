import type { SettingSwitches } from '@/store/slices/setting';
import { type Answered, route } from './route';

export interface RemoteSettingEntry {
  name: string;
  value: unknown;
}

export const remoteSettingsRoute = route<Answered<RemoteSettingEntry[]>>()('/values', {
  secret: 'text',
});

export const versionRoute = route<Answered<Partial<SettingSwitches>>>()('/check', {
  version: 'number',
});
