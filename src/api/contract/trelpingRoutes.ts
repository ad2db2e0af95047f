import type { TrelpingState } from './records';
import { type Answered, route } from './route';
import { SESSION } from './session';

/** Below `MAIN_API_URL`. A Trelping turns what the user has earned by the hour into sKova. */
export const trelpingRoutes = {
  /** The newest first. */
  list: route<Answered<TrelpingState[]>>()('/trelping-list', {
    ...SESSION,
    offset: 'number',
    count: 'number',
  }),
  request: route<Answered<Pick<TrelpingState, 'munber' | 'createdTimestamp'>>>()(
    '/trelping-request',
    SESSION,
  ),
};
