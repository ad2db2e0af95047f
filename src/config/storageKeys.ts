/** The entries of the key-value store. Each key's text is its own name. */

/** What belongs to the signed-in user; it goes when another ID signs in. */
const USER_KEYS = {
  /** The Base58 secret key; held in protected storage, never logged. */
  USER_PRIVATE_KEY: 'USER_PRIVATE_KEY',
  /** Set once the user has saved the key file elsewhere. */
  KEY_BACKUP_DONE: 'KEY_BACKUP_DONE',
  /** `true` when the account has a password. */
  PASSWORD_SET_FLAG: 'PASSWORD_SET_FLAG',
  HOME_WIDGET_COUNT: 'HOME_WIDGET_COUNT',
  /** Whole seconds. */
  PROFILE_RELOAD_TIMESTAMP: 'PROFILE_RELOAD_TIMESTAMP',
  COIN_DATA_CACHED: 'COIN_DATA_CACHED',

  // Sync points: when the newest history row on this phone was made, in ms.
  SKOVA_LAST_SYNC: 'SKOVA_LAST_SYNC',
  AKOVA_LAST_SYNC: 'AKOVA_LAST_SYNC',
  BKOVA_LAST_SYNC: 'BKOVA_LAST_SYNC',
  LKOVA_LAST_SYNC: 'LKOVA_LAST_SYNC',
  GKOVA_LAST_SYNC: 'GKOVA_LAST_SYNC',
  RKOVA_LAST_SYNC: 'RKOVA_LAST_SYNC',
  CKOVA_LAST_SYNC_KEY: 'CKOVA_LAST_SYNC_KEY',
  ZIBU_LAST_SYNC: 'ZIBU_LAST_SYNC',
  DORVIK_SYNC_TIMESTAMP: 'DORVIK_SYNC_TIMESTAMP',
  LBKOVA_HISTORY_SYNC_POINT: 'LBKOVA_HISTORY_SYNC_POINT',
  SARN_LAST_SYNC: 'SARN_LAST_SYNC',
  VURO_LAST_SYNC: 'VURO_LAST_SYNC',
  KETRIX_LAST_SYNC: 'KETRIX_LAST_SYNC',

  // Cooldowns: when a refresh began, in whole seconds.
  HISTORY_REFRESH_STAMP_KEY: 'HISTORY_REFRESH_STAMP_KEY',
  DORVIK_REFRESH_TIMESTAMP: 'DORVIK_REFRESH_TIMESTAMP',
  CKOVA_REFRESH_STAMP_KEY: 'CKOVA_REFRESH_STAMP_KEY',
  EXCHANGE_REFRESH_STAMP: 'EXCHANGE_REFRESH_STAMP',
  TOKENIZING_RELOAD_STAMP: 'TOKENIZING_RELOAD_STAMP',
  ATTENDANCE_RELOAD_AT: 'ATTENDANCE_RELOAD_AT',
  LAST_INVITED_LIST_RELOAD: 'LAST_INVITED_LIST_RELOAD',
  OFFERWALL_RELOAD_STAMP: 'OFFERWALL_RELOAD_STAMP',
  AD_REWARD_COOLDOWN_START: 'AD_REWARD_COOLDOWN_START',

  YEAR_TRANSFER_TOTAL: 'YEAR_TRANSFER_TOTAL',
  /** The grouped text that the assets list shows. */
  BKOVA_BALANCE: 'BKOVA_BALANCE',
  TRELPING_LIST_LOADED: 'TRELPING_LIST_LOADED',
  TOKENIZING_HISTORY_KOVA: 'TOKENIZING_HISTORY_KOVA',
  TOKENIZING_HISTORY_DORVIK: 'TOKENIZING_HISTORY_DORVIK',
  AD_REWARD_MARK: 'AD_REWARD_MARK',
  /** The last rewarded advertisement, in ms. */
  AD_WAIT_START: 'AD_WAIT_START',
  /** The last lucky box, in ms. */
  LUCKY_BOX_STAMP: 'LUCKY_BOX_STAMP',
  /** `1` or `0`. */
  WALK_CLAIM_FLAG: 'WALK_CLAIM_FLAG',
  WALK_CLAIM_PENDING: 'WALK_CLAIM_PENDING',
} as const;

/** What belongs to the phone, whoever is signed in. */
const PHONE_KEYS = {
  /** `OK` once agreed, as the next. */
  TERMS_AGREED: 'TERMS_AGREED',
  SECOND_TERMS_AGREED: 'SECOND_TERMS_AGREED',
  APP_LANGUAGE: 'APP_LANGUAGE',
  /** What the time source said last, in ms. */
  SERVER_CLOCK_KEY: 'SERVER_CLOCK_KEY',
  FULL_HISTORY_FLAG_KEY: 'FULL_HISTORY_FLAG_KEY',
  TRELPING_INFO_SEEN: 'TRELPING_INFO_SEEN',
  /** The month shown, `YYYY-MM-01`. */
  ATTENDANCE_CURRENT_MONTH: 'ATTENDANCE_CURRENT_MONTH',
  /** `1` or `0`. */
  WELCOME_AGREEMENT: 'WELCOME_AGREEMENT',
  MAP_HINT: 'MAP_HINT',
  STORED_SHOW_TEXT_MARKER: 'STORED_SHOW_TEXT_MARKER',
  STORED_NUMBER_SHOW_TEXT: 'STORED_NUMBER_SHOW_TEXT',
  STORED_COLOR_MARKER_MINE: 'STORED_COLOR_MARKER_MINE',
  /** Followed by `_` and the user ID, one entry for each user. */
  LBKOVA_REFRESH_COOLDOWN: 'LBKOVA_REFRESH_COOLDOWN',
  /**
   * Followed by `_` and the user ID: the secret key of a registration, from before it is sent until
   * its account is stored here. Held in protected storage, never logged.
   */
  REGISTRATION_KEY: 'REGISTRATION_KEY',
  /** Made at random when first needed. */
  DEVICE_ID: 'DEVICE_ID',
  /** The user ID whose data this phone holds. */
  LOCAL_DATA_OWNER: 'LOCAL_DATA_OWNER',
} as const;

export const STORAGE_KEYS = { ...USER_KEYS, ...PHONE_KEYS } as const;

/** The day's steps; they belong to the user too. */
export const STORAGE_KEYS_ALT = {
  /** JSON of the day's 24 sections. */
  WALK_SECTIONS: 'WALK_SECTIONS',
  TOTAL_STEPS: 'TOTAL_STEPS',
  RUN_STEPS: 'RUN_STEPS',
  OPEN_APP_STEPS: 'OPEN_APP_STEPS',
  DAY_CHECK_TIME: 'DAY_CHECK_TIME',
  RESET_TIME: 'RESET_TIME',
  APP_OPEN_TIME: 'APP_OPEN_TIME',
  LAST_STEPS: 'LAST_STEPS',
  LAST_STEPS_TIME: 'LAST_STEPS_TIME',
} as const;

/** The sync points of the asset kinds' histories; a kind's stands at its number. */
export const WALLET_SYNC_KEYS = [
  STORAGE_KEYS.SKOVA_LAST_SYNC,
  STORAGE_KEYS.AKOVA_LAST_SYNC,
  STORAGE_KEYS.BKOVA_LAST_SYNC,
  STORAGE_KEYS.LKOVA_LAST_SYNC,
  STORAGE_KEYS.GKOVA_LAST_SYNC,
  STORAGE_KEYS.RKOVA_LAST_SYNC,
  STORAGE_KEYS.CKOVA_LAST_SYNC_KEY,
  STORAGE_KEYS.ZIBU_LAST_SYNC,
  STORAGE_KEYS.DORVIK_SYNC_TIMESTAMP,
] as const;

/** The sync points of all histories, sKova's first. */
export const SYNC_POINT_KEYS = [
  ...WALLET_SYNC_KEYS,
  STORAGE_KEYS.LBKOVA_HISTORY_SYNC_POINT,
  STORAGE_KEYS.SARN_LAST_SYNC,
  STORAGE_KEYS.VURO_LAST_SYNC,
  STORAGE_KEYS.KETRIX_LAST_SYNC,
] as const;

export const USER_OWNED_KEYS: readonly string[] = [
  ...Object.values(USER_KEYS),
  ...Object.values(STORAGE_KEYS_ALT),
];

/** Whether only protected storage may hold an entry, and no log line shows its value. */
export const isProtected = (key: string): boolean =>
  key === STORAGE_KEYS.USER_PRIVATE_KEY || key.startsWith(STORAGE_KEYS.REGISTRATION_KEY);
