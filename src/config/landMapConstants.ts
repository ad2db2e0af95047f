import { localServicesOrigin } from '@/platform/localServices';
import { APP_ENV } from './appConfig';
import { SERVICE_PATHS } from './servicePaths';

export * from './landColors';
export * from './landNumbers';

const LOCAL_LAND = localServicesOrigin + SERVICE_PATHS.land;

const LAND_ENVIRONMENTS = {
  development: { API: LOCAL_LAND },
  staging: { API: LOCAL_LAND },
  production: { API: process.env.EXPO_PUBLIC_LAND_API_URL ?? LOCAL_LAND },
} as const;

export const LAND_API_URL: string =
  APP_ENV === 'production' ? LAND_ENVIRONMENTS.production.API : LAND_ENVIRONMENTS.development.API;

export const IP_LOCATION_URL: string =
  process.env.EXPO_PUBLIC_IP_LOCATION_URL ?? localServicesOrigin + SERVICE_PATHS.location;
/** Asked if the first one answers with nothing. */
export const IP_LOCATION_URL_ALT: string =
  process.env.EXPO_PUBLIC_IP_LOCATION_URL_ALT ??
  `${localServicesOrigin}${SERVICE_PATHS.location}/alt`;

/** How many columns `shiftTileX` moves a tile. The map shifts none. */
export const TILE_X_OFFSET = 3;
/** Moves every cell that the map draws, in degrees. */
export const CELL_OFFSETS = { longitude: 0, latitude: 0 } as const;

/** The round controls on the map. */
export const MARKER_SIZES = { small: 30, medium: 50, large: 80 } as const;
/** The cooldown of the zoom button, in ms. */
export const ZOOM_OPTIONS = { zoomDelay: 1000 } as const;

/** What a new land user can choose, once. The service knows the two by their keys. */
export const LAND_NOTICES = {
  USE_50_PERCENT_ORBISFELD: 'Standard land: I get coupons for two shares.',
  USE_BLKOVA: 'Premium land: I get 8,000 lbKova for one share, which earns twice as much.',
} as const;

/** Whether `withDebugLog` logs. Wrap a request to the land service in it to see what is sent and answered. */
export const LAND_DEBUG_LOG = true;
