import { CLOCK_TOLERANCE } from '@/config/appConfig';

/**
 * The sync point for a history that starts now. It lies five minutes back: the services compare it
 * with their own clock, and the app accepts a phone whose clock is up to five minutes fast.
 */
export const initialSyncPoint = (): string => String(Date.now() - CLOCK_TOLERANCE);
