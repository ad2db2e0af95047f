/** Turns stored texts and readings of the step counter into numbers that can be added up. */

export const isValidNumber = (value: unknown): value is number =>
  typeof value === 'number' && !Number.isNaN(value);

function zeroFor(value: unknown): number {
  console.log('[steps] counted as 0:', value);
  return 0;
}

/** A text counts as the whole number that it begins with, decimal or hexadecimal. */
export function toNumber(value: unknown): number {
  // biome-ignore lint/correctness/useParseIntRadix: without one, it reads hexadecimal numbers too.
  const number = typeof value === 'string' ? Number.parseInt(value) : value;
  return isValidNumber(number) ? number : zeroFor(value);
}

/** Gives 0 for a negative number, and for anything that isn't a number. */
export const nonNegative = (value: unknown): number =>
  isValidNumber(value) ? Math.max(0, value) : zeroFor(value);
