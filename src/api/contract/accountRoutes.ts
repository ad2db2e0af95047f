import type {
  AttendanceDay,
  AttendanceRecord,
  CoinData,
  InvitedList,
  TrelpingState,
  UserRecord,
} from './records';
import { type Answered, type Done, route } from './route';
import { SESSION } from './session';

/** The parts of the user record that can change while the app isn't running. */
export interface AccountInfo {
  profile: Partial<UserRecord>;
  standing: Pick<UserRecord, 'class' | 'kycAdCount' | 'verified'>;
  /** Only given if the user's newest Trelping has changed. */
  trelping?: TrelpingState;
}

/** What a check-in has changed. */
export interface CheckIn extends AccountInfo {
  /** Only today, with its stamp. */
  days: Record<string, AttendanceDay>;
}

export interface UserClass {
  index: number;
  score: number;
}

/** Below `MAIN_API_URL`. */
export const mainRoutes = {
  profile: route<Answered<Omit<UserRecord, 'token'>>>()('/profile', {
    userId: 'text',
    privateKey: 'text',
  }),
  accountInfo: route<Answered<AccountInfo>>()('/account-info', SESSION),
  attendance: route<AttendanceRecord>()('/attendance', SESSION),
  /** A second check-in on the same day gets the same stamp again. */
  checkIn: route<Answered<CheckIn>>()('/check-in', {
    token: 'text',
    userId: 'text',
    appVersion: 'text',
    otpKey: 'text',
  }),
  /** The user's present class. */
  classIndex: route<Done & { index: number }>()('/class-index', SESSION),
  /** The same class, with the attendance score on which it rests. */
  userClass: route<Answered<UserClass>>()('/class', SESSION),
  jewelCount: route<Done & { kycAdCount: number }>()('/jewel-count', SESSION),
  coinData: route<Answered<CoinData>>()('/coin-data', SESSION),
  invitedList: route<InvitedList>()('/invited-list', SESSION),
  score: route<Answered<{ score: number }>>()('/score', SESSION),
  earnedCoin: route<Answered<{ kova: number }>>()('/earned-coin', SESSION),
};

/** The code of a refusal: the receiver of sKova has yet to verify their identity. */
export const CODE_UNVERIFIED_RECEIVER = 'UNVERIFIED_RECEIVER';

/** Below `ACCOUNT_API_URL`. */
export const accountRoutes = {
  /** The check of who is to get sKova. `success` tells whether the ID has an account. */
  findUser: route<Done>()('/find-user', { userId: 'text' }),
  remove: route<Done>()('/remove', { ...SESSION, otpKey: 'text', password: 'text' }),
};
