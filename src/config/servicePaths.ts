/** The path of each local service. */
export const SERVICE_PATHS = {
  main: '/api/main',
  account: '/api/account',
  wallet: '/api/wallet',
  /** Followed by the kind's name: `/api/kinds/gKova`. */
  kinds: '/api/kinds',
  /** Signs in by phone numbers, with codes in text messages. */
  phone: '/api/phone',
  kyc: '/api/kyc',
  game: '/api/game',
  gameAlt: '/api/game-alt',
  tokenizing: '/api/tokenizing',
  land: '/api/land',
  notice: '/api/notice',
  settings: '/api/settings',
  version: '/api/version',
  /** Answers at any path below this one too, so that the app has several time sources to ask. */
  clock: '/api/clock',
  location: '/api/location',
  images: '/images',
  website: '/website/',
  reachability: '/api/reachable',
} as const;

export type ServiceName = keyof typeof SERVICE_PATHS;
