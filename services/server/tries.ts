import { DAY_MS } from '@/rules/dates';

/** The wrong passwords and codes that came from one network address. */
export interface Tries {
  failed(what: string): void;
  /** How often it has failed since the instant. Failures older than a day are forgotten. */
  failuresSince(what: string, instant: number): number;
  forget(what: string): void;
}

/**
 * Each network address has its own count, so that a stranger who guesses doesn't lock out the owner
 * of an account. The counts are kept in memory, because a refused request changes no stored data.
 */
export function openTries(now: () => number): (address: string) => Tries {
  let failures: { from: string; what: string; at: number }[] = [];
  return (from) => ({
    failed(what) {
      failures = failures.filter(({ at }) => at > now() - DAY_MS);
      failures.push({ from, what, at: now() });
    },
    forget(what) {
      failures = failures.filter((one) => one.what !== what || one.from !== from);
    },
    failuresSince: (what, instant) =>
      failures.filter((one) => one.what === what && one.from === from && one.at > instant).length,
  });
}
