import { clockRoute } from '@/api/contract/clockRoutes';
import { type Done, route } from '@/api/contract/route';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { on, type Service } from '../server/service';

/** The app asks one server clock and several time sources. All of them are answered here. */
export const clockService: Service = {
  at: SERVICE_PATHS.clock,
  operations: [clockRoute, { ...clockRoute, path: '/:source' }].map((clock) =>
    on(clock, ({ now }) => ({ success: true, data: now })),
  ),
};

export const reachabilityService: Service = {
  at: SERVICE_PATHS.reachability,
  operations: [on(route<Done>()('', {}), () => ({ success: true }))],
};
