import { GAME_LAND_LIST_URL } from '@/config/appConfig';
import type { GameLandPage, gameLandsRoute } from '../contract/landRoutes';
import type { AnswerOf } from '../contract/route';
import type { SessionFields } from '../contract/session';
import { accepted, RequestError, send } from '../http';
import { sessionEnvelope as buildGameLandEnvelope } from './gameEnvelope';

export { buildGameLandEnvelope };

/** The user's lands, as the game lists them. This list has an address of its own. */
export async function fetchGameLands(session: SessionFields): Promise<GameLandPage> {
  const answer = await send<AnswerOf<typeof gameLandsRoute>>(
    GAME_LAND_LIST_URL,
    buildGameLandEnvelope(session),
  );
  const { landPage } = accepted(answer);
  // Without a list nobody knows whether the user has land.
  if (!landPage?.landList) throw new RequestError('The answer lists no lands');
  return landPage;
}
