import { MAIN_API_URL } from '@/config/appConfig';
import { ask } from './ask';
import { profileRoutes } from './contract/profileRoutes';
import type { BodyOf } from './contract/route';

export type KeyReissueRequest = BodyOf<typeof profileRoutes.reissueKeys>;
type SettingsSaveRequest = BodyOf<typeof profileRoutes.saveSettings>;
export type ProfileUpdateRequest = BodyOf<typeof profileRoutes.updateProfile>;

/** The pair in the answer is the one that counts, not the one that was sent. */
export const requestKeyReissue = (body: KeyReissueRequest) =>
  ask(MAIN_API_URL, profileRoutes.reissueKeys, body);

export const sendSettings = (body: SettingsSaveRequest) =>
  ask(MAIN_API_URL, profileRoutes.saveSettings, body);

export const sendProfileUpdate = (body: ProfileUpdateRequest) =>
  ask(MAIN_API_URL, profileRoutes.updateProfile, body);
