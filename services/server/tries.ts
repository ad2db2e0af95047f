import { Refusal } from './refusal';

const ALLOWED = 5;
const SPAN_MS = 60_000;

/**
 * Holds back whoever guesses: after five failures within a minute the next try has to wait. Kept in
 * memory, since a refusal undoes what stands in the books.
 */
export interface Tries {
  /** Refuses when too many have failed of late. */
  allow(what: string): void;
  failed(what: string): void;
}

export function openTries(now: () => number): Tries {
  let failures: { what: string; at: number }[] = [];
  return {
    allow(what) {
      failures = failures.filter(({ at }) => at > now() - SPAN_MS);
      if (failures.filter((failure) => failure.what === what).length >= ALLOWED) {
        throw new Refusal(429, 'tryAfter1Minutes');
      }
    },
    failed(what) {
      failures.push({ what, at: now() });
    },
  };
}
