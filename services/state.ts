import type { GameHistoryRecord, GameItem, GameUser, WalkInfo } from '@/api/contract/gameRecords';
import type { LandOwnerShare, LandType } from '@/api/contract/landRecords';
import type { AssetKind, AttendanceDay, TrelpingState, UserRecord } from '@/api/contract/records';
import type { TokenizingCoin, TokenizingHistoryRow } from '@/api/contract/tokenizingRoutes';
import type { Settlement, SettlementDay } from '@/api/contract/walletRoutes';
import type { Ability } from '@/config/game/gameIds';
import type {
  EXCHANGE_ROW,
  REWARD_ROW,
  SETTLEMENT_ROW,
  TRANSFER_ROW,
} from '@/config/textConstants';
import type { Refusal } from './server/refusal';

/**
 * All that the services store. It is written to the data file as it stands here. Files that were written
 * without a new field get it from `demoState`, or from `migrations.ts` if it is further down.
 */
export interface ServiceState {
  accounts: Accounts;
  wallets: Wallets;
  settlements: Settlements;
  trelpings: Trelpings;
  addresses: OutsideAddresses;
  tokenRequests: TokenRequests;
  attendance: Record<string, Attendance>;
  verifications: Record<string, Verification>;
  watchedAds: WatchedAds;
  phoneCodes: PhoneCodes;
  game: Players;
  lands: Lands;
  /** The orders of each user, the oldest first. */
  orders: Record<string, KnownOrder[]>;
  /** The last mails and text messages, the newest first. */
  outbox: Message[];
}

/** An order, and what has become of it: it was refused, or else it is made. See `server/orders.ts`. */
export interface KnownOrder {
  /** The idempotency key that the phone has given it. */
  key: string;
  /** The path at which it came. Missing if the phone has asked for it before it came, and in old data. */
  path?: string;
  at: number;
  /** The answer as JSON. Only the last order at a path keeps it. */
  answer?: string;
  refusal?: ConstructorParameters<typeof Refusal>;
}

// Accounts

/** By the user's ID in small letters. */
export type Accounts = Record<string, Account>;

export interface Account {
  /** What the app gets to know of the user when they sign in. */
  user: Omit<UserRecord, 'token' | 'score'> & { created: number };
  passwordHash: string;
  /** A user has one session at a time. */
  session?: Session;
  codes?: Partial<Record<CodePurpose, MailedCode>>;
  /** Tells which number the user has confirmed, or is about to. One number belongs to one account. */
  phone?: { hash: string; isConfirmed: boolean };
  /** The ID of the user who invited this one. */
  witness?: string;
  /** When the witness was named, and begins to earn by this user. Without it: at the registration. */
  witnessSince?: number;
  /** Until when the witness was paid for that. Without it: until their last Trelping. */
  witnessPaidUntil?: number;
  /** The user has had the reward for five verified friends, which nobody gets twice. */
  hasFriendsReward?: boolean;
  /** When this user stops, or has stopped, earning coin for the witness. */
  earnsUntil?: number;
  /** Signing in is refused until the profile is complete. */
  mustComplete?: boolean;
}

export interface Session {
  token: string;
  /** When the user last typed the password in it. Missing if a key has started the session. */
  passwordTyped?: number;
}

export type CodePurpose = 'email' | 'password';

/** A code that proves who reads the messages sent to an address or a number. */
export interface SentCode {
  text: string;
  sent: number;
  /** When it was last sent again. It is valid from then on, as if it were new. */
  resent?: number;
}

export interface MailedCode extends SentCode {
  to: string;
  /** The code has set a password already. It can't set another one. */
  used?: boolean;
}

/** The codes of the last day, by the ID of their verification. */
export type PhoneCodes = Record<string, PhoneCode>;

interface PhoneCode extends SentCode {
  phone: string;
  /** Proves to the other services that the user has typed the right code. */
  idToken?: string;
}

export interface Message {
  kind: 'mail' | 'text message';
  to: string;
  subject: string;
  text: string;
  at: number;
}

export interface Verification {
  /** The number of the pose that the user has to copy on the photo. */
  pose: number;
  /** When the user sent the photos that are still to be checked. */
  submitted?: number;
  /** The number of the reason why the last photos were refused. */
  refused?: number;
  /** The identity number of a user from Nigeria. Without one, a passport counts. */
  identityNumber?: string;
}

/** The points of each attended day, by its date `YYYY-MM-DD` and the oldest first. */
export type Attendance = Record<string, Pick<AttendanceDay, 'scoreFirst' | 'scoreSecond'>>;

/** How many advertisements each user has watched since the last reward. */
type WatchedAds = Record<string, number>;

// Money. Amounts in entries and purses are whole millionths.

export type Wallets = Record<string, Partial<Record<PurseKind, Purse>>>;

export type PurseKind = AssetKind | LandPurseKind;

/** These only buy land, and the land service keeps them. */
export type LandPurseKind = 'lbKova' | 'landCoupon';

/** What a user holds of one kind of asset. The balance is the sum of the entries, oldest first. */
export interface Purse {
  balance: number;
  /** An amount that the user can't spend; the balance doesn't include it. */
  reserved: number;
  entries: LedgerEntry[];
}

/** A line in the histories of both the sender and the receiver. */
export interface LedgerEntry {
  type:
    | typeof TRANSFER_ROW
    | typeof EXCHANGE_ROW
    | typeof REWARD_ROW
    | typeof SETTLEMENT_ROW
    | 'fee';
  amount: number;
  hash: string;
  from: string;
  to: string;
  created: number;
  memo: string;
}

/** What land owners were paid, by the hash of the row in their history. */
export type Settlements = Record<string, Settlement & { owner: string }>;

/** The Trelpings that each user has requested, the oldest first. */
export type Trelpings = Record<string, TrelpingState[]>;

/** What each user has tokenized, the oldest first. */
export type TokenRequests = Record<string, Partial<Record<TokenizingCoin, TokenizingHistoryRow[]>>>;

/** The outside address of each user who has one. */
export type OutsideAddresses = Record<string, OutsideAddress>;

export interface OutsideAddress {
  address: string;
  code: string;
  date: number;
  /** The number of its stage, and when that began. */
  stage: number;
  since: number;
}

// The game

/** By the user's ID. */
export type Players = Record<string, Player>;

/** What the game stores of a user. The Zibu are in the wallet. */
export interface Player
  extends Character,
    Pick<
      GameUser,
      'dol' | 'energy' | 'spin' | 'spinItem' | 'exp' | 'rank' | 'buildings' | 'activity'
    > {
  /** The time of the last refill of free spins and energy. */
  refilled: number;
  /** The start of the day to which the counts of activities and claimed steps belong. */
  day: number;
  /** The energy that the running activity took; a cancelled one gives it back. */
  activityEnergy: number;
  walk: WalkInfo;
  /** The keys of the last claims for steps. A key can be used once. */
  walkKeys: number[];
  /** The newest first. */
  history: GameHistoryRecord[];
}

/** What a character looks like, wears and can do. */
export interface Character {
  beauty: GameUser['beauty'];
  items: GameItem[];
  /** The points that the player gave to each ability; items add to them. */
  points: Record<Ability, number>;
}

// Land

export interface Lands {
  members: Record<string, LandMember>;
  /** The lbKova and the coupons of the users. Their lKova is in the wallets. */
  purses: Wallets;
  /** By the tile's name and the owner's ID. */
  tiles: Record<string, Record<string, Holding>>;
  /** What has yet to be paid to each owner. */
  earnings: Record<string, LandEarnings>;
}

/** What an owner's land has earned since the last settlement. */
export interface LandEarnings {
  /** When the first day began that is not paid yet. */
  since: number;
  /** The first of those days. The later ones are counted when the owner buys more, or is paid. */
  days: SettlementDay[];
  /** The next settlement, if it isn't a week after `since`: so far the days have earned less than its fee. */
  due?: number;
}

/** A user of the land service. */
export interface LandMember {
  /** May buy premium land. */
  premium: boolean;
  /** Has to choose the type of land before anything else. */
  mustChoose: boolean;
  chosenType?: LandType;
}

/** What one user holds in a tile. */
export interface Holding extends Required<Omit<LandOwnerShare, 'mainnetId'>> {
  /** When the user last bought land there, in ms. */
  bought: number;
}
