import { CLOCK_TOLERANCE } from '@/config/appConfig';
import { serviceNow } from '@/helpers/time/serviceClock';

/**
 * The sync point for a history that starts now. It lies five minutes back: the services compare it with their
 * own clock, and before their first answer the app only knows the phone's, which may be that much fast.
 */
export const initialSyncPoint = (): string => String(serviceNow() - CLOCK_TOLERANCE);
