import type { Refused } from '@/api/contract/route';

/**
 * Becomes an HTTP error. When an operation throws it, none of its changes are stored. When it returns
 * it, they are.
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
