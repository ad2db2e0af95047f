import type { AttendanceRecord, CoinData, InvitedList, TrelpingState, UserRecord } from './records';
import { type Answered, type Done, route } from './route';
import { SESSION } from './session';

/** What changes about a user without the phone's doing; both parts go into the user record. */
export interface AccountInfo {
  profile: Partial<UserRecord>;
  standing: Pick<UserRecord, 'class' | 'kycAdCount' | 'verified'>;
  /** Given when the newest Trelping has moved on. */
  trelping?: TrelpingState;
}

/** Answered by the application service at its first address. */
export const mainRoutes = {
  profile: route<Answered<UserRecord>>()('/profile', { userId: 'text', privateKey: 'text' }),
  accountInfo: route<Answered<AccountInfo>>()('/account-info', SESSION),
  attendance: route<AttendanceRecord>()('/attendance', SESSION),
  /** Which class the user has reached by now. */
  classIndex: route<Done & { index: number }>()('/class-index', SESSION),
  jewelCount: route<Done & { kycAdCount: number }>()('/jewel-count', SESSION),
  coinData: route<Answered<CoinData>>()('/coin-data', SESSION),
  invitedList: route<InvitedList>()('/invited-list', SESSION),
  score: route<Answered<{ score: number }>>()('/score', SESSION),
  earnedCoin: route<Answered<{ kova: number }>>()('/earned-coin', SESSION),
};

/** Answered by the application service at its second address. */
export const accountRoutes = {
  /** `success` tells whether the ID has an account. */
  findUser: route<Done>()('/find-user', { userId: 'text' }),
  remove: route<Done>()('/remove', { ...SESSION, otpKey: 'text', password: 'text' }),
};
