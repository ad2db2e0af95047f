/** Where each service stands below the address of the local services. */
export const SERVICE_PATHS = {
  main: '/api/main',
  account: '/api/account',
  wallet: '/api/wallet',
  kinds: '/api/kinds',
  kyc: '/api/kyc',
  game: '/api/game',
  gameAlt: '/api/game-alt',
  tokenizing: '/api/tokenizing',
  land: '/api/land',
  notice: '/api/notice',
  settings: '/api/settings',
  version: '/api/version',
  clock: '/api/clock',
  location: '/api/location',
  images: '/images',
  website: '/website/',
  reachability: '/api/reachable',
} as const;

export type ServiceName = keyof typeof SERVICE_PATHS;
