import { DAY_MS } from '@/rules/dates';

/**
 * Counts wrong passwords and codes, and the messages with codes. How many are too many stands where they are checked: in
 * `authentication.ts` and `codes.ts`.
 */
export interface RateLimit {
  record(key: string): void;
  /** How often this network address has done it since the instant. What is older than a day is forgotten. */
  countSince(key: string, instant: number): number;
  /** The same for all network addresses together. */
  totalSince(key: string, instant: number): number;
  reset(key: string): void;
}

/**
 * Each network address has its own count, so that an attacker who guesses doesn't lock out the
 * owner of an account. The counts are kept in memory, because a refused request changes no stored data.
 */
export function createRateLimit(now: () => number): (address: string) => RateLimit {
  let events: { from: string; key: string; at: number }[] = [];
  const since = (key: string, instant: number) =>
    events.filter((one) => one.key === key && one.at > instant);
  return (from) => ({
    record(key) {
      events = events.filter(({ at }) => at > now() - DAY_MS);
      events.push({ from, key, at: now() });
    },
    reset(key) {
      events = events.filter((one) => one.key !== key || one.from !== from);
    },
    countSince: (key, instant) => since(key, instant).filter((one) => one.from === from).length,
    totalSince: (key, instant) => since(key, instant).length,
  });
}
