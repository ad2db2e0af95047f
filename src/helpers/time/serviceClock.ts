/** How far the game service's clock is ahead of the phone's, in ms. */
let ahead = 0;

/**
 * Call this with the time in an answer that has just come. On its way that has grown a little old, so by this
 * clock nothing is over before it is over for the service.
 */
export function setServiceTime(time: number): void {
  ahead = time - Date.now();
}

/** The time by which the game's service decides, however wrong the phone's clock is. */
export const serviceNow = (): number => Date.now() + ahead;
