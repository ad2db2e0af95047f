import type { AnswerOf, AnyRoute, BodyOf } from '@/api/contract/route';
import type { ServiceState } from '../state';
import type { Message } from './outbox';
import type { Refusal } from './refusal';
import type { Tries } from './tries';

export interface Call<Body = Record<string, unknown>> {
  body: Body;
  /** What the address held where the route's path has a name with a colon. */
  parts: Readonly<Record<string, string>>;
  /** The data of all services; what is changed here is stored before the answer goes out. */
  books: ServiceState;
  /** The services' own time, which a test can set. */
  now: number;
  /** Leaves a mail or a text message on the page of sent messages. */
  send(message: Omit<Message, 'at'>): void;
  tries: Tries;
  /** From 0 up to 1. All chance comes from here, so that a test can hold it still. */
  random(): number;
}

export interface Operation {
  route: AnyRoute;
  run(call: Call): unknown;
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
  /** In bytes; most bodies are short. */
  longestBody?: number;
}
