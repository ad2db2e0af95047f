import { type Answered, route } from './route';

/** The services' time in ms. */
export const clockRoute = route<Answered<number>>()('', {});
