import { DAY_MS } from '@/rules/dates';

/**
 * Limits how often wrong passwords and codes can come from one network address. How many are too many stands
 * where they are checked: in `authentication.ts` and `codes.ts`.
 */
export interface RateLimit {
  recordFailure(key: string): void;
  /** How often it has failed since the instant. Failures older than a day are forgotten. */
  failuresSince(key: string, instant: number): number;
  reset(key: string): void;
}

/**
 * Each network address has its own count, so that an attacker who guesses doesn't lock out the
 * owner of an account. The counts are kept in memory, because a refused request changes no stored data.
 */
export function createRateLimit(now: () => number): (address: string) => RateLimit {
  let failures: { from: string; key: string; at: number }[] = [];
  return (from) => ({
    recordFailure(key) {
      failures = failures.filter(({ at }) => at > now() - DAY_MS);
      failures.push({ from, key, at: now() });
    },
    reset(key) {
      failures = failures.filter((one) => one.key !== key || one.from !== from);
    },
    failuresSince: (key, instant) =>
      failures.filter((one) => one.key === key && one.from === from && one.at > instant).length,
  });
}
