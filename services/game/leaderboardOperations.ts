/*
 * Answers the two leaderboard requests. Both look up the signed-in player first, then rank the
 * contenders found in the game's state. The first picks its list by the `type` in the body and
 * refuses other types; the second has a single list.
 */
import { gameRoutes } from '@/api/contract/gameRoutes';
import { LEADERBOARD_TYPES } from '@/config/game/gameIds';
import { on } from '../server/service';
import { contenders } from './contenders';
import { byDol, byTier, byWalks } from './leaderboards';
import { refuse } from './refuse';
import { playerWithCharacter } from './signedInPlayer';

const tierOrValue = on(gameRoutes.leaderBoard, (call) => {
  const { userId } = playerWithCharacter(call);
  const { type } = call.body;
  const all = contenders(call.state.game);
  // Only this list needs the user's id, for the extra row at its end.
  if (type === LEADERBOARD_TYPES.tier) return { success: true, type, data: byTier(all, userId) };
  if (type === LEADERBOARD_TYPES.value) return { success: true, type, data: byDol(all) };
  throw refuse('NO_SUCH_LIST', 'There is no such list.');
});

const walk = on(gameRoutes.leaderBoardWalk, (call) => {
  playerWithCharacter(call);
  return { success: true, data: { list: byWalks(contenders(call.state.game)) } };
});

export const leaderboardOperations = [tierOrValue, walk];
