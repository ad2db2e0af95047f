import { OTP_WINDOW_END, OTP_WINDOW_START } from '../src/config/serviceSettings';

const DAY_MS = 86_400_000;
/** Longer than a whole run of the tests takes. */
const RUN_MS = 300_000;

/** How long the tests have to wait so that they can register users until they end: mostly 0. */
export function untilOneTimeValues(now: number): number {
  const time = now % DAY_MS;
  if (time < OTP_WINDOW_START) return OTP_WINDOW_START - time;
  return time > OTP_WINDOW_END - RUN_MS ? DAY_MS + OTP_WINDOW_START - time : 0;
}

/** Registering needs a one-time value, and around midnight (UTC) there is none. */
export async function passMidnight(): Promise<void> {
  const wait = untilOneTimeValues(Date.now());
  if (!wait) return;
  console.log(`Waiting ${Math.ceil(wait / 60_000)} minutes: around midnight nobody can register.`);
  await new Promise((resolve) => setTimeout(resolve, wait + 1000));
}
