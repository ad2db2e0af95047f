const FIRST_DELAY_MS = 3000;
const MAX_DELAY_MS = 60_000;
const MAX_WITHOUT_ANSWER_MS = 15_000;

/**
 * Exponential backoff: how long to wait after this many failures in a row. A service that is out of order gets more
 * time than a connection, which may be back at any moment.
 */
export function retryDelay(failures: number, wasAnswered = true): number {
  const max = wasAnswered ? MAX_DELAY_MS : MAX_WITHOUT_ANSWER_MS;
  return failures && Math.min(FIRST_DELAY_MS * 2 ** (failures - 1), max);
}
