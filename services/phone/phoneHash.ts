import { scryptSync } from 'node:crypto';

/**
 * All that is stored of a user's number: we promise them so. It tells whether two numbers are the same. It is slow on
 * purpose, since with a fast hash all numbers of a country could be tried in a moment.
 */
export const phoneHash = (number: string): string =>
  scryptSync(number, 'phone number', 32).toString('hex');
