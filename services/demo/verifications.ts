import { DAY_MS } from '@/rules/dates';
import type { Verification } from '../state';

/** Kevin has sent his photos, which are still to be checked. */
export const demoVerifications = (now: number): Record<string, Verification> => ({
  kevin: { pose: 7, submitted: now - 2 * DAY_MS },
});
