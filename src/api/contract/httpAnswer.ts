import type { Done, Refused } from './route';

/** The whole answer to a request, whatever its status. */
export interface HttpAnswer<Body> {
  status: number;
  headers?: Headers;
  data: Body;
  /** Not the services have said this, but a gateway or a network's sign-in page in their place. */
  isForeign?: boolean;
}

/** Whether the services have said this: they always tell whether they have succeeded. */
export const isOwnAnswer = (said: unknown): said is Done =>
  typeof said === 'object' && said !== null && 'success' in said && said.success !== undefined;

/** A failed request. `response` is missing when no answer came. */
export interface RequestFailure {
  response?: HttpAnswer<Refused>;
}
