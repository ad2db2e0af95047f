/**
 * Settings that the app and the services must have in common. The defaults fit the local services.
 * Both sides load this module, so it must not import anything that only works on a phone.
 */

export const APP_CODE: string = process.env.EXPO_PUBLIC_APP_CODE ?? 'velmora';
export const PAYLOAD_PASSPHRASE: string =
  process.env.EXPO_PUBLIC_PAYLOAD_PASSPHRASE ?? 'local-payload-passphrase';

export const APP_CODE_ALT: string = process.env.EXPO_PUBLIC_APP_CODE_ALT ?? 'velmora-zibu';
export const PAYLOAD_PASSPHRASE_ALT: string =
  process.env.EXPO_PUBLIC_PAYLOAD_PASSPHRASE_ALT ?? 'local-zibu-passphrase';

export const GAME_APP_CODE: string = process.env.EXPO_PUBLIC_GAME_APP_CODE ?? 'velmora-game';
export const GAME_PAYLOAD_PASSPHRASE: string =
  process.env.EXPO_PUBLIC_GAME_PAYLOAD_PASSPHRASE ?? 'local-game-passphrase';

export const LAND_PASSPHRASE: string =
  process.env.EXPO_PUBLIC_LAND_PASSPHRASE ?? 'local-land-passphrase';

/** From this instant on no land is sold, in ms. */
export const LAND_SALE_END: number = Date.parse(
  process.env.EXPO_PUBLIC_LAND_SALE_END ?? '2022-08-01T00:00:00Z',
);

export const OTP_SALT: string = process.env.EXPO_PUBLIC_OTP_SALT ?? 'local-one-time-salt';
/**
 * How a one-time value is derived: the number of rounds, and of bytes in the result. A password
 * would need far more rounds, but the value is none, and even these take a phone a tenth of a
 * second.
 */
export const OTP_DERIVATION_NUMBERS = [500, 32] as const;
/** How far the phone's clock may be off, in ms; beyond that the app refuses to start. */
export const CLOCK_TOLERANCE = 300_000;
/** One-time values exist between these times of the UTC day, in ms after midnight. */
export const OTP_WINDOW_START = 120_000;
export const OTP_WINDOW_END = 86_280_000;

export const SETTINGS_SECRET: string =
  process.env.EXPO_PUBLIC_SETTINGS_SECRET ?? 'local-settings-secret';

/** How many advertisements a user has to watch for one reward. */
export const REWARDED_AD_COUNT = 12;
