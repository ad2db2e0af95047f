import type { Refused } from './route';

/** The whole answer to a request, whatever its status. */
export interface HttpAnswer<Body> {
  status: number;
  headers?: Headers;
  data: Body;
}

/** A failed request. `response` is missing when no answer came. */
export interface RequestFailure {
  response?: HttpAnswer<Refused>;
}
