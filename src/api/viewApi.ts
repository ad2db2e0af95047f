import { MAIN_API_URL } from '@/config/appConfig';
import { mainRoutes } from './contract/accountRoutes';
import type { Route } from './contract/route';
import type { SESSION } from './contract/session';
import { post } from './http';

/** The workers call these with the whole action, so the request's body is the action's `data`. */
const ofAction =
  <Answer>(route: Route<typeof SESSION, Answer, 'plain'>) =>
  ({ data }: { data: { userId: string; token: string } }) =>
    post(MAIN_API_URL, route, data);

export const viewApi = {
  fetchScore: ofAction(mainRoutes.score),
  fetchInvitedList: ofAction(mainRoutes.invitedList),
  fetchGetKova: ofAction(mainRoutes.earnedCoin),
};
