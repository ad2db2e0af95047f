import { type Answered, route } from './route';

/** The services' time in ms, which also stands in the `Date` header. */
export const clockRoute = route<Answered<number>>()('', {});
