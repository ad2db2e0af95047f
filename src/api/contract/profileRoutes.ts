import { type Done, route } from './route';
import { SESSION } from './session';

/** The pair that the account uses from now on. The service may answer with another one than it got. */
export interface KeyReissueAnswer extends Done {
  publicKey: string;
  privateKey: string;
}

/** Below `MAIN_API_URL`. */
export const profileRoutes = {
  /** Replaces the user's keys, for a fee. Sent again with the same keys, it costs nothing more. */
  reissueKeys: route<KeyReissueAnswer>()('/keys/re-issue', {
    ...SESSION,
    pass: 'text',
    publicKey: 'text',
    privateKey: 'text',
  }),
  saveSettings: route<Done>()('/settings', {
    ...SESSION,
    notiAttendance: 'flag',
    fcmToken: 'text',
    notiWitness: 'flag',
  }),
  /** A user can do this once. */
  updateProfile: route<Done>()('/profile/update', {
    token: 'text',
    userId: 'text',
    witness: 'text',
    nationality: 'text',
    gender: 'number',
    name: 'text',
    birthName: 'text',
    birthday: 'text',
  }),
};
