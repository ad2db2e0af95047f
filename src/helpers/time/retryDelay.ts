const FIRST_DELAY_MS = 3000;
const MAX_DELAY_MS = 60_000;

/** Exponential backoff: how long to wait after this many failures in a row. */
export const retryDelay = (failures: number): number =>
  failures && Math.min(FIRST_DELAY_MS * 2 ** (failures - 1), MAX_DELAY_MS);
