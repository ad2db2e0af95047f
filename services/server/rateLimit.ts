import { DAY_MS } from '@/rules/dates';

/** Limits how often wrong passwords and codes can come from one network address. */
export interface RateLimit {
  recordFailure(what: string): void;
  /** How often it has failed since the instant. Failures older than a day are forgotten. */
  failuresSince(what: string, instant: number): number;
  reset(what: string): void;
}

/**
 * Each network address has its own count, so that an attacker who guesses doesn't lock out the
 * owner of an account. The counts are kept in memory, because a refused request changes no stored data.
 */
export function createRateLimit(now: () => number): (address: string) => RateLimit {
  let failures: { from: string; what: string; at: number }[] = [];
  return (from) => ({
    recordFailure(what) {
      failures = failures.filter(({ at }) => at > now() - DAY_MS);
      failures.push({ from, what, at: now() });
    },
    reset(what) {
      failures = failures.filter((one) => one.what !== what || one.from !== from);
    },
    failuresSince: (what, instant) =>
      failures.filter((one) => one.what === what && one.from === from && one.at > instant).length,
  });
}
