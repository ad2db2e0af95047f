/** How far the services' clock is ahead of the phone's, in ms. */
let ahead = 0;

/**
 * Call this with the time in an answer that has just come. On its way that has grown a little old, so by this
 * clock nothing is over before it is over for the service.
 */
export function setServiceTime(time: number): void {
  ahead = time - Date.now();
}

/**
 * Follows the date of an answer, in whole seconds. The service has written it at some moment since `askedAt`, by
 * the phone's clock, so the difference only changes if it can't be right.
 */
export function followServiceDate(date: number, askedAt: number): void {
  if (!date) return;
  ahead = Math.max(Math.min(ahead, date + 1000 - askedAt), date - Date.now());
}

/**
 * The time by which the services decide, however wrong the phone's clock is. Whatever has to do with money or
 * with a history goes by it.
 */
export const serviceNow = (): number => Date.now() + ahead;

/** The time by the slower of both clocks: when a day begins by it, it has begun for the phone and the services. */
export const sharedNow = (): number => Math.min(Date.now(), serviceNow());
