import type { Refused } from './route';

/** The whole answer to a request, whatever its status. */
export interface HttpAnswer<Body> {
  status: number;
  headers?: Headers;
  data: Body;
}

/** A request that was refused, or that nobody answered; it carries the answer if one came. */
export interface RequestFailure {
  response?: HttpAnswer<Refused>;
}
