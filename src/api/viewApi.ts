import { MAIN_API_URL } from '@/config/appConfig';
import { mainRoutes } from './contract/accountRoutes';
import type { Route } from './contract/route';
import type { SESSION, SessionFields } from './contract/session';
import { accepted, post, RequestError } from './http';

/** The workers call these with the whole action, so the request's body is the action's `data`. */
const ofAction =
  <Answer>(route: Route<typeof SESSION, Answer, 'plain'>) =>
  ({ data }: { data: SessionFields }) =>
    post(MAIN_API_URL, route, data);

const askForInvited = ofAction(mainRoutes.invitedList);

/** An answer without a list is a failure, so that it never replaces the one that the user has. */
async function fetchInvitedList(action: Parameters<typeof askForInvited>[0]) {
  const answer = await askForInvited(action);
  if (Array.isArray(accepted(answer).data)) return answer;
  const data = { success: false, message: '' } as const;
  throw new RequestError('No list of invited users', { status: answer.status, data });
}

export const viewApi = {
  fetchScore: ofAction(mainRoutes.score),
  fetchInvitedList,
  fetchGetKova: ofAction(mainRoutes.earnedCoin),
};
