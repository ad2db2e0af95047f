/** Where each service stands below the address of the local services. */
export const SERVICE_PATHS = {
  main: '/api/main',
  account: '/api/account',
  wallet: '/api/wallet',
  /** Each asset kind has an address of its own below this one: `/api/kinds/gKova`. */
  kinds: '/api/kinds',
  kyc: '/api/kyc',
  game: '/api/game',
  gameAlt: '/api/game-alt',
  tokenizing: '/api/tokenizing',
  land: '/api/land',
  notice: '/api/notice',
  settings: '/api/settings',
  version: '/api/version',
  /** Whatever follows this path gets the time too, so that there can be several sources. */
  clock: '/api/clock',
  location: '/api/location',
  images: '/images',
  website: '/website/',
  reachability: '/api/reachable',
} as const;

export type ServiceName = keyof typeof SERVICE_PATHS;
