import type { Refused } from '@/api/contract/route';

/**
 * Becomes an HTTP error. An operation that throws it changes nothing in the books; one that returns
 * it keeps the changes that it has made.
 */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 413 | 429 | 503,
    message: string,
    readonly details: Omit<Partial<Refused>, 'success' | 'message'> & Record<string, unknown> = {},
  ) {
    super(message);
  }
}
