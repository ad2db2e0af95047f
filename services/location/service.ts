import { locationRoute } from '@/api/contract/landRoutes';
import { DEFAULT_MAP_CENTER } from '@/config/landNumbers';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { on, type Service } from '../server/service';

/** Tells every phone that it is in Seoul, where the demo users hold their land. */
export const locationService: Service = {
  at: SERVICE_PATHS.location,
  operations: [locationRoute, { ...locationRoute, path: '/:source' }].map((location) =>
    on(location, () => DEFAULT_MAP_CENTER),
  ),
};
