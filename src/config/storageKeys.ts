/** The entries of the key-value store. Each key's text is its own name. */

/** Data of the signed-in user. It is deleted when another user signs in. */
const USER_KEYS = {
  /** The private key in Base58. It is kept in secure storage and never logged. */
  USER_PRIVATE_KEY: 'USER_PRIVATE_KEY',
  /** Set once the user has saved the key file elsewhere. */
  KEY_BACKUP_DONE: 'KEY_BACKUP_DONE',
  /** `true` when the account has a password. */
  PASSWORD_SET_FLAG: 'PASSWORD_SET_FLAG',
  HOME_WIDGET_COUNT: 'HOME_WIDGET_COUNT',
  /** Set from the moment the user takes back the photos of the verification until the phone knows what became of it. */
  OPEN_WITHDRAWAL: 'OPEN_WITHDRAWAL',
  /** In seconds. */
  PROFILE_RELOAD_TIMESTAMP: 'PROFILE_RELOAD_TIMESTAMP',
  COIN_DATA_CACHED: 'COIN_DATA_CACHED',

  // The sync point of each history: the time of the newest row on this phone, in ms.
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

  // When each list was last refreshed, in seconds. From then on the cooldown of its button runs.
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
  /** The year that `YEAR_TRANSFER_TOTAL` is about. */
  YEAR_OF_TRANSFER_TOTAL: 'YEAR_OF_TRANSFER_TOTAL',
  /** The orders that were sent and whose outcome isn't known yet, as JSON. */
  OPEN_ORDERS: 'OPEN_ORDERS',
  /** The idempotency keys of whole histories that were requested and not stored yet, as JSON. */
  PENDING_DOWNLOADS: 'PENDING_DOWNLOADS',
  /** As the assets list shows it, such as `1,234`. */
  BKOVA_BALANCE: 'BKOVA_BALANCE',
  TRELPING_LIST_LOADED: 'TRELPING_LIST_LOADED',
  TOKENIZING_HISTORY_KOVA: 'TOKENIZING_HISTORY_KOVA',
  TOKENIZING_HISTORY_DORVIK: 'TOKENIZING_HISTORY_DORVIK',
  AD_REWARD_MARK: 'AD_REWARD_MARK',
  /** Set from the moment new notices are stored until their window has been shown. */
  UNSEEN_NOTICES: 'UNSEEN_NOTICES',
  /** When the user last watched a rewarded advertisement, in ms. */
  AD_WAIT_START: 'AD_WAIT_START',
  /** When the user last opened a lucky box, in ms. */
  LUCKY_BOX_STAMP: 'LUCKY_BOX_STAMP',
  /** `1` while the user can claim steps, else `0`. */
  WALK_CLAIM_FLAG: 'WALK_CLAIM_FLAG',
  /** The time of a claim that got no answer, in ms; else `false`. */
  WALK_CLAIM_PENDING: 'WALK_CLAIM_PENDING',
} as const;

/** Data of the phone. It stays when another user signs in. */
const PHONE_KEYS = {
  /** Both are `OK` once the user has agreed. */
  TERMS_AGREED: 'TERMS_AGREED',
  SECOND_TERMS_AGREED: 'SECOND_TERMS_AGREED',
  APP_LANGUAGE: 'APP_LANGUAGE',
  /** The last answer of a time source, in ms. */
  SERVER_CLOCK_KEY: 'SERVER_CLOCK_KEY',
  FULL_HISTORY_FLAG_KEY: 'FULL_HISTORY_FLAG_KEY',
  TRELPING_INFO_SEEN: 'TRELPING_INFO_SEEN',
  /** `1` or `0`. */
  WELCOME_AGREEMENT: 'WELCOME_AGREEMENT',
  MAP_HINT: 'MAP_HINT',
  STORED_SHOW_TEXT_MARKER: 'STORED_SHOW_TEXT_MARKER',
  STORED_NUMBER_SHOW_TEXT: 'STORED_NUMBER_SHOW_TEXT',
  STORED_COLOR_MARKER_MINE: 'STORED_COLOR_MARKER_MINE',
  /** Each user has an entry: `_` and the user ID are added to this key. */
  LBKOVA_REFRESH_COOLDOWN: 'LBKOVA_REFRESH_COOLDOWN',
  /**
   * The private key of a registration or re-issue, as long as its answer may get lost; see `pendingKeys.ts`.
   * `_` and the user ID are added to this key. It is kept in secure storage and never logged.
   */
  KEPT_KEY: 'KEPT_KEY',
  /** Made at random when first needed. */
  DEVICE_ID: 'DEVICE_ID',
  /** The user ID whose data this phone holds. */
  LOCAL_DATA_OWNER: 'LOCAL_DATA_OWNER',
} as const;

export const STORAGE_KEYS = { ...USER_KEYS, ...PHONE_KEYS } as const;

/** The user's steps of the day. They are deleted like `USER_KEYS`. */
export const STORAGE_KEYS_ALT = {
  /** The steps of the day's 24 sections, as JSON. */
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

/** The keys of the sync points of the asset kinds, each at the number of its kind. */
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

/** The keys of all sync points, that of sKova first. */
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

/** Whether an entry must be kept in secure storage, and out of the log. */
export const needsSecureStorage = (key: string): boolean =>
  key === STORAGE_KEYS.USER_PRIVATE_KEY || key.startsWith(STORAGE_KEYS.KEPT_KEY);
