import { OTP_WINDOW_END, OTP_WINDOW_START } from '../src/config/serviceSettings';

const DAY_MS = 86_400_000;
/** Longer than a whole run of the tests takes. */
const RUN_MS = 300_000;

/** How long until a run of the tests meets no time without one-time values; 0 for nearly all day. */
export function untilOneTimeValues(now: number): number {
  const time = now % DAY_MS;
  if (time < OTP_WINDOW_START) return OTP_WINDOW_START - time;
  return time > OTP_WINDOW_END - RUN_MS ? DAY_MS + OTP_WINDOW_START - time : 0;
}
