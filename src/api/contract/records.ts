/** The records that services send and the phone keeps. */

/** The signed-in user: the service's own user fields, and what signing in adds to them. */
export interface UserRecord {
  userId: string;
  publicKey: string;
  token: string;
  /** True for a user registered without identity verification. */
  isNonKycUser: boolean;
  /** The services say null where there is none yet; only then can the game's account page add one. */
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
  phoneAuth?: string;
  verified?: boolean;
  score?: number;
  class?: number;
  kycAdCount?: number;
  isKycDirect?: 0 | 1;
  profileUpdated?: 0 | 1;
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

/** What the user earns by the hour, alone and through those invited. */
export interface CoinData {
  me: Accrual;
  witness: InvitedEntry[];
}

/** What a wallet holds; each but Dorvik is answered at an address of its own. */
export type AssetKind =
  'sKova' | 'gKova' | 'lKova' | 'aKova' | 'mKova' | 'rKova' | 'bKova' | 'cKova' | 'zibu' | 'Dorvik';

/** One transfer, exchange or reward of any asset kind, newest first in every answer. */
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
  selectedColor?: string;
  scoreFirst?: number | string;
  scoreSecond?: number | string;
}

/** The days by date, `YYYY-MM-DD`, and whether today's check-in is due. */
export interface AttendanceRecord {
  success: boolean;
  data: Record<string, AttendanceDay>;
  enabled: boolean;
}

/** Where the user's newest Trelping stands; times in ms, and its number is spelled `munber`. */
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

/** The invited list: what the user earns, and everybody who came by invitation. */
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

/** Where the user stands with the verification of identity. */
export interface KycActionRecord {
  success: boolean;
  allowed?: boolean;
  /** Why a verification can't be started now. */
  deniedMessage?: string;
  canStart?: boolean;
  /** Why the last one was refused; null alone means that it was not. */
  reason?: number | null;
  /** Which pose the user is to copy, 1 to 33. */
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
