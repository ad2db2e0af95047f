import type { AnswerOf, AnyRoute, BodyOf } from '@/api/contract/route';
import type { PhotoStore } from '../kyc/photos';
import type { Invitation } from '../referral/invitations';
import type { Message, ServiceState } from '../state';
import type { RateLimit } from './rateLimit';
import type { Refusal } from './refusal';

/** A request, and all that an operation may use to answer it. */
export interface Call<Body = Record<string, unknown>> {
  body: Body;
  /** The parts of the address that the route's path names with a colon, such as `:language`. */
  parts: Readonly<Record<string, string>>;
  /** The data of all services. Every change made here is on disk before the answer goes out. */
  state: ServiceState;
  /** Photos, which are too large for the state. */
  photos: PhotoStore;
  /** The services' own time, which a test can set. */
  now: number;
  /** Sends a mail or a text message, which then shows at `/outbox`. */
  send(message: Omit<Message, 'at'>): void;
  /** The user has paid for this order with an earlier try. */
  isPaid?: boolean;
  rateLimit: RateLimit;
  invitation: Invitation;
  /** Like `Math.random`, which a test can replace to decide what happens by chance. */
  random(): number;
}

/** A route with the function that answers it. */
export interface Operation {
  route: AnyRoute;
  /** Stands before the route's path where one route serves several addresses: `/gKova`, for example. */
  folder?: string;
  run(call: Call): unknown;
  /** For an order whose answer is too long to store: another try reads it anew, with `isPaid` set. */
  readsAnew?: boolean;
}

/** Ties a route to the function that answers it, with the types of both. */
export function on<R extends AnyRoute>(
  route: R,
  run: (call: Call<BodyOf<R>>) => AnswerOf<R> | Refusal,
): Operation {
  // The server has checked the body against the route's own fields before it calls.
  return { route, run: run as Operation['run'] };
}

export interface Service {
  /** The path below which its routes stand. */
  at: string;
  operations: readonly Operation[];
}
