/** How far the computer's clock is ahead of UTC at this instant, in ms. */
export const utcOffset = (instant: number): number =>
  -new Date(instant).getTimezoneOffset() * 60_000;
