import { MAIN_API_URL } from '@/config/appConfig';
import { mainRoutes } from './contract/accountRoutes';
import type { Route } from './contract/route';
import type { SESSION } from './contract/session';
import { post } from './http';

/** Takes the store's action whole; its `data` is the body. */
const ofAction =
  <Answer>(route: Route<typeof SESSION, Answer, 'plain'>) =>
  ({ data }: { data: { userId: string; token: string } }) =>
    post(MAIN_API_URL, route, data);

export const viewApi = {
  fetchScore: ofAction(mainRoutes.score),
  fetchInvitedList: ofAction(mainRoutes.invitedList),
  fetchGetKova: ofAction(mainRoutes.earnedCoin),
};
