import type { Refused } from '@/api/contract/route';

/** Answered with an HTTP error. Thrown, it undoes what the call has changed; returned, it keeps it. */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 413 | 429 | 503,
    message: string,
    readonly details: Omit<Partial<Refused>, 'success' | 'message'> & Record<string, unknown> = {},
  ) {
    super(message);
  }
}
