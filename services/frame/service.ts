import type { AnswerOf, BodyOf, Fields, Refused, Route } from '@/api/contract/route';
import type { ServiceName } from '@/config/servicePaths';
import type { ServiceState } from '../state';
import type { Outbox } from './outbox';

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

export interface Call<Body> {
  body: Body;
  /** The data of all services; what is changed here is stored before the answer goes out. */
  books: ServiceState;
  /** The services' own time, which a test can set. */
  now: number;
  outbox: Outbox;
}

export interface Operation {
  route: Route<Fields, unknown>;
  run(call: Call<Record<string, unknown>>): unknown;
}

/** Ties a route to the function that answers it, with the types of both. */
export function on<F extends Fields, Answer>(
  route: Route<F, Answer>,
  run: (call: Call<BodyOf<Route<F, Answer>>>) => AnswerOf<Route<F, Answer>> | Refusal,
): Operation {
  // The frame has checked the body against the route's own fields before it calls.
  return { route, run: run as Operation['run'] };
}

export interface Service {
  name: ServiceName;
  operations: readonly Operation[];
}
