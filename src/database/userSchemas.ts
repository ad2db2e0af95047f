/*
 * Describes the rows of the user's tables as plain data: the key, the indexed columns and the type
 * of each field. `userObjectTypes` ties every schema key to one of these descriptions, and
 * `makeRow` and the queries in this folder work from them. Field groups that several tables need
 * are written once and spread into each. The row types at the end are derived from the same
 * objects, so a changed field changes both the stored row and what callers may pass or read.
 */
import type { AssetKind, HistoryRow, TrelpingState } from '@/api/contract/records';
import type { SchemaKey } from '@/config/schemaNames';
import {
  bool,
  type FieldsFor,
  initially,
  int,
  num,
  type ObjectType,
  optional,
  type RowOf,
  secretText,
  text,
} from './fields';

/** The row types of the user's tables. `userObjectTypes` below says which table has which. */

/** A single record, stored as JSON text. */
export const JsonBlobRow = { key: 'id', indexes: [], fields: { id: int, data: text } };

/** The same, for records that contain the session token. */
const SecretBlobRow = { key: 'id', indexes: [], fields: { id: int, data: secretText } };

/**
 * The columns that coin and token histories share. `type` and `memo` may be missing from a
 * transfer; the others must be given.
 */
const transfer = {
  type: optional(text),
  amount: num,
  hash: text,
  from: text,
  to: text,
  created: int,
  memo: optional(text),
} satisfies FieldsFor<HistoryRow>;

/**
 * The key is a separate number, so the hash is an ordinary indexed column here and doesn't
 * identify the row.
 */
export const CoinHistoryRow = {
  key: 'id',
  indexes: [['hash'], ['created']],
  fields: { id: int, ...transfer },
};

/**
 * Here the hash itself is the key: storing a transfer again with 'replace' overwrites its row, and
 * with 'refuse' it fails.
 */
export const TokenHistoryRow = { key: 'hash', indexes: [['created']], fields: transfer };

/**
 * A first write may give just some of the settings. Upserting `{ id: 1, ant: 4 }` into an empty
 * table stores `decimalBool` as 6 and the switches as false.
 */
export const SettingsRow = {
  key: 'id',
  indexes: [],
  fields: {
    id: int,
    /** Whether the phone reminds the user of the attendance. */
    attendance: initially(bool, false),
    witness: initially(bool, false),
    dollar: initially(bool, false),
    /** How many decimals balances are shown with. */
    decimalBool: initially(int, 6),
    ant: initially(int, 0),
    biomestrics: initially(bool, false),
  },
};

/** Missing until the phone has fetched it. */
const balance = optional(text);

/** Nothing shows the balance of mKova. */
type Balances = {
  /**
   * Sarn, Vuro and Ketrix are added by name to the asset kinds. A new asset kind becomes part of
   * this type by itself, and then needs a column in `balances`.
   */
  [Kind in Exclude<AssetKind, 'mKova'> | 'Sarn' | 'Vuro' | 'Ketrix']?: string;
};

const balances = {
  aKova: balance,
  bKova: balance,
  gKova: balance,
  lKova: balance,
  rKova: balance,
  sKova: balance,
  Dorvik: balance,
  Sarn: balance,
  Vuro: balance,
  Ketrix: balance,
  cKova: balance,
  zibu: balance,
} satisfies FieldsFor<Balances>;

/**
 * One row holds all balances side by side, as text. Upserting one balance keeps the others, since
 * `realmUpsert` merges the given fields into the stored row.
 */
export const AllCoinBalanceRow = { key: 'id', indexes: [], fields: { id: int, ...balances } };

/**
 * Everything but `munber`, which the two records below treat differently. Each field has a start
 * value, so a record made from its key fields alone has amount 0, `assignNum` 1 and no
 * `coinTxHash`.
 */
const trelping = {
  type: initially(int, 0),
  createdTimestamp: initially(int, 0),
  trelpingTimestamp: initially(int, 0),
  endTimestamp: initially(int, 0),
  processing: initially(bool, false),
  amount: initially(num, 0),
  coinTxHash: initially(text, null),
  lock: initially(bool, false),
  assignNum: initially(int, 1),
  errorMemo: initially(text, null),
} satisfies FieldsFor<Omit<TrelpingState, 'munber'>>;

/**
 * `munber` has no start value here, so whoever creates a row has to give it.
 */
const NumberedTrelpingRecord = {
  key: 'id',
  indexes: [],
  fields: { id: int, munber: int, ...trelping },
};

/**
 * Here `munber` may be left out and is then null.
 */
export const TrelpingRecord = {
  key: 'id',
  indexes: [],
  fields: { id: int, munber: initially(int, null), ...trelping },
};

export const DailyRewardDayRow = {
  key: 'rewardHash',
  indexes: [],
  fields: {
    potaDate: int,
    potaAmount: num,
    potaRewardAmount: num,
    potafeeAmount: num,
    rewardHash: text,
    feeHash: text,
    dayByday: text,
  },
};

/**
 * Without a key, `realmUpsert` finds no stored row to change, so each call adds another notice.
 * Old ones have to be cleared, as `realmReplaceAll` does.
 */
export const NoticeRow = {
  indexes: [['language']],
  fields: { timestamp: num, title: text, content: text, language: text },
};

/**
 * The index covers both coordinates together, so it serves lookups by `tileX` and `tileY`, or by
 * `tileX` alone.
 */
export const LandTileRow = {
  key: 'quadKey',
  indexes: [['tileX', 'tileY']],
  fields: {
    quadKey: text,
    quadKeyParent: text,
    tileX: int,
    tileY: int,
    mainnetId: text,
    myStandard: int,
    myStandardCoupon: int,
    myLbLand: int,
    otherStandard: int,
  },
};

export const MyLandRow = {
  key: 'quadKey',
  indexes: [],
  fields: {
    mainnetId: text,
    quadKey: text,
    tileX: int,
    tileY: int,
    standard: int,
    standardCoupon: int,
    lbLand: int,
    hash: text,
  },
};

export const LandCouponRow = {
  key: 'itemId',
  indexes: [],
  fields: { quantity: int, itemId: text, mainnetId: text },
};

/**
 * `satisfies` makes a schema key without an entry a compile error, yet keeps the exact type of
 * each entry for `RowOf`. `moveUserTables` copies rows with `SELECT *`, which matches columns by
 * position, so both tables of a pair need the same columns in the same order.
 */
export const userObjectTypes = {
  USER_SCHEMA: SecretBlobRow,
  USER_UPDATE: SecretBlobRow,
  SETTING_SCHEMA: SettingsRow,
  ATTENDANCE_SCHEMA: JsonBlobRow,
  INVITED_LIST_SCHEMA: JsonBlobRow,
  KOVA_SCHEMA: JsonBlobRow,
  CLASS_SCHEMA: JsonBlobRow,
  NOTICE_SCHEMA: NoticeRow,
  ALLCOIN_SCHEMA: AllCoinBalanceRow,
  TRELPING_SCHEMA: NumberedTrelpingRecord,
  TRELPING_SCHEMA_NEW: TrelpingRecord,

  AKOVA_SCHEMA: CoinHistoryRow,
  BKOVA_SCHEMA: CoinHistoryRow,
  CKOVA_SCHEMA: CoinHistoryRow,
  DKOVA_SCHEMA: CoinHistoryRow,
  EKOVA_SCHEMA: CoinHistoryRow,
  FKOVA_SCHEMA: CoinHistoryRow,
  GKOVA_SCHEMA: CoinHistoryRow,
  HKOVA_SCHEMA: CoinHistoryRow,
  IKOVA_SCHEMA: CoinHistoryRow,
  JKOVA_SCHEMA: CoinHistoryRow,
  KKOVA_SCHEMA: CoinHistoryRow,
  LKOVA_SCHEMA: CoinHistoryRow,
  MKOVA_SCHEMA: CoinHistoryRow,
  NKOVA_SCHEMA: CoinHistoryRow,
  OKOVA_SCHEMA: CoinHistoryRow,
  PKOVA_SCHEMA: CoinHistoryRow,
  QKOVA_SCHEMA: CoinHistoryRow,
  RKOVA_SCHEMA: CoinHistoryRow,
  SKOVA_SCHEMA: CoinHistoryRow,
  TKOVA_SCHEMA: CoinHistoryRow,
  UKOVA_SCHEMA: CoinHistoryRow,
  VKOVA_SCHEMA: CoinHistoryRow,
  WKOVA_SCHEMA: CoinHistoryRow,
  XKOVA_SCHEMA: CoinHistoryRow,
  YKOVA_SCHEMA: CoinHistoryRow,
  ZKOVA_SCHEMA: CoinHistoryRow,
  LBKOVA_SCHEMA: CoinHistoryRow,
  ZIBU_SCHEMA: CoinHistoryRow,
  CKOVA_TX_HISTORY_SCHEMA: TokenHistoryRow,
  DORVIK_TX_HISTORY_SCHEMA: TokenHistoryRow,
  SARN_TX_HISTORY_SCHEMA: TokenHistoryRow,
  VURO_TX_HISTORY_SCHEMA: TokenHistoryRow,
  KETRIX_TX_HISTORY_SCHEMA: TokenHistoryRow,
  DAYBYDAY_SCHEMA: DailyRewardDayRow,

  ORBISFELD: LandTileRow,
  MY_LAND: MyLandRow,
  ORBISFELD_COUPON: LandCouponRow,
  ORBISFELD_MAIL_SCHEMA: JsonBlobRow,
} satisfies Record<SchemaKey, ObjectType>;

/**
 * Types and values have separate namespaces, so each row type can carry the name of the object it
 * is derived from.
 */
export type JsonBlobRow = RowOf<typeof JsonBlobRow>;
export type CoinHistoryRow = RowOf<typeof CoinHistoryRow>;
export type TokenHistoryRow = RowOf<typeof TokenHistoryRow>;
export type SettingsRow = RowOf<typeof SettingsRow>;
export type AllCoinBalanceRow = RowOf<typeof AllCoinBalanceRow>;
export type TrelpingRecord = RowOf<typeof TrelpingRecord>;
export type DailyRewardDayRow = RowOf<typeof DailyRewardDayRow>;
export type NoticeRow = RowOf<typeof NoticeRow>;
export type LandTileRow = RowOf<typeof LandTileRow>;
export type MyLandRow = RowOf<typeof MyLandRow>;
export type LandCouponRow = RowOf<typeof LandCouponRow>;
