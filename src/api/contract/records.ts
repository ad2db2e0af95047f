/** The records that services send and the phone keeps. */

/** The signed-in user, as the phone stores them. */
export interface UserRecord {
  userId: string;
  publicKey: string;
  /** The public key at the last reset of the password. While the user has no other, their keys are locked. */
  lockedKey?: string;
  token: string;
  /** True for a user registered without identity verification. */
  isNonKycUser: boolean;
  /** Null until the user has an address. Only then does the game's account page ask for one. */
  email?: string | null;
  /** The parts of a name are joined by "_". */
  name?: string;
  /** The name in the user's own script. */
  birthName?: string;
  /** A country's two capital letters. */
  nationality?: string;
  /** `YYYY-MM-DD` */
  birthday?: string;
  /** 1 stands for male. */
  gender?: number;
  avatar?: string;
  /** Whether the account has a password. */
  hasPassword?: boolean;
  /** Whether the user has confirmed a phone number. */
  phoneAuth?: boolean;
  verified?: boolean;
  score?: number;
  class?: number;
  kycAdCount?: number;
  /** 1 while the user waits for the identity to be verified, 0 while that can be started. */
  isKycDirect?: 0 | 1;
  profileUpdated?: 0 | 1;
  /** Whether the user is reminded of the attendance, and told what invited friends do. */
  attendanceNotices?: boolean;
  witnessNotices?: boolean;
  /** When the account was made, in ms. */
  created?: number;
}

/** A span of time that earns coin by the hour; without an end it goes on. */
export interface Accrual {
  start: number;
  end?: number;
}

export interface InvitedEntry extends Accrual {
  userId: string;
  amount: number;
  verified: boolean;
  stopped: boolean;
}

/** The times from which the coin that the user earns by the hour is computed. */
export interface CoinData {
  me: Accrual;
  witness: InvitedEntry[];
}

/** The kinds of asset that a wallet can hold. */
export const ASSET_KINDS = [
  'sKova',
  'gKova',
  'lKova',
  'aKova',
  'mKova',
  'rKova',
  'bKova',
  'cKova',
  'zibu',
  'Dorvik',
] as const;
export type AssetKind = (typeof ASSET_KINDS)[number];

/** A transfer, an exchange, a fee or a reward. Answers list the newest first. */
export interface HistoryRow {
  type?: string;
  amount: number;
  hash: string;
  from: string;
  to: string;
  created: number;
  memo?: string;
}

export interface AttendanceDay {
  /** Whether the calendar shows the day on a disc. Days attended and missed have one. */
  selected?: boolean;
  selectedColor?: string;
  /** Marks today until the user has checked in. */
  marked?: boolean;
  scoreFirst?: number | string;
  scoreSecond?: number | string;
}

/** `data` holds the days by date, `YYYY-MM-DD`. `enabled` says that today has no check-in yet. */
export interface AttendanceRecord {
  success: boolean;
  data: Record<string, AttendanceDay>;
  enabled: boolean;
}

/** The user's newest Trelping. Times are in ms. The service spells its number `munber`. */
export interface TrelpingState {
  munber: number;
  type: number;
  createdTimestamp: number;
  trelpingTimestamp: number;
  endTimestamp: number;
  processing: boolean;
  amount: number;
  coinTxHash: string | null;
  lock: boolean;
  assignNum: number;
  errorMemo: string | null;
}

export interface KeyFileRecord {
  account: string;
  publicKey: string;
  privateKey: string;
}

/** `data` lists the users whom this one invited, and `me` is the user's own time of earning. */
export interface InvitedList {
  success: boolean;
  me: Accrual;
  data: InvitedEntry[];
}

export interface KycStatusRequest {
  userId: string;
  token: string;
  otpKey: string;
}

/** Whether the user can verify their identity now, and how. */
export interface KycActionRecord {
  success: boolean;
  allowed?: boolean;
  /** Why a verification can't be started now. */
  deniedMessage?: string;
  canStart?: boolean;
  /** The number of the reason why the last photos were refused; null if they weren't. */
  reason?: number | null;
  /** The pose that the user has to copy, from 1 to 33. */
  action?: number;
  message?: string;
}

/** The user as the land service knows them. */
export interface LandUser {
  mainnetId: string;
  token: string;
  selectTypeEnabled: boolean;
  selectTypeDone: boolean;
  coinBalance: number;
  lbKovaBalance: number;
  premium: boolean;
}
