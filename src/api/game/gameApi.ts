/*
 * Binds the game's routes to two base addresses, so that callers pass a body and needn't know
 * where it goes. `requestTo` builds the requests once, when the module loads. Fetching the player
 * is written out as a function instead, because it sets the shared service clock before it hands
 * the answer on unchanged.
 */
import { GAME_API_URL, GAME_API_URL_ALT } from '@/config/appConfig';
import { setServiceTime } from '@/helpers/time/serviceClock';
import { type GameUserRequest, gameAltRoutes, gameRoutes } from '../contract/gameRoutes';
import { post, requestTo } from '../http';

/** The player's record also tells what time it is for the service. */
async function apiGetUser(session: GameUserRequest) {
  // If this rejects, the clock stays as it was and the caller gets the error.
  const answer = await post(GAME_API_URL, gameRoutes.getUser, session);
  // An answer may come without a record, and then there is no time to set. A time of 0 is skipped
  // as well.
  const time = answer.data.data?.time;
  if (time) setServiceTime(time);
  return answer;
}

/** Every request to the game's service. */
export const gameApi = {
  apiGetUser,
  apiGetWalkInfo: requestTo(GAME_API_URL_ALT, gameAltRoutes.walkInfo),
  apiGetL2Coin: requestTo(GAME_API_URL_ALT, gameAltRoutes.l2Coin),
  apiChooseUser: requestTo(GAME_API_URL, gameRoutes.chooseUser),
  apiUpdateZibu: requestTo(GAME_API_URL, gameRoutes.updateZibu),
  apiUpdateSpinEnergy: requestTo(GAME_API_URL, gameRoutes.updateSpinEnergy),
  apiRewardWalk: requestTo(GAME_API_URL, gameRoutes.rewardWalk),
  apiGetActivities: requestTo(GAME_API_URL, gameRoutes.getActivities),
  apiGetReward: requestTo(GAME_API_URL, gameRoutes.getReward),
  apiCancelActivities: requestTo(GAME_API_URL, gameRoutes.cancelActivities),
  apiBuyBeauty: requestTo(GAME_API_URL, gameRoutes.buyBeauty),
  apiBuyItem: requestTo(GAME_API_URL, gameRoutes.buyItem),
  apiUpgradeBuilding: requestTo(GAME_API_URL, gameRoutes.upgradeBuilding),
  apiUpgradesItem: requestTo(GAME_API_URL, gameRoutes.upgradesItem),
  apiUpgradesAbility: requestTo(GAME_API_URL, gameRoutes.upgradesAbility),
  apiRepairItem: requestTo(GAME_API_URL, gameRoutes.repairItem),
  apiMatch: requestTo(GAME_API_URL, gameRoutes.match),
  apiHistory: requestTo(GAME_API_URL, gameRoutes.history),
  apiLeaderBoard: requestTo(GAME_API_URL, gameRoutes.leaderBoard),
  apiLeaderBoardWalk: requestTo(GAME_API_URL, gameRoutes.leaderBoardWalk),
  apiSpin: requestTo(GAME_API_URL, gameRoutes.spin),
  apiHideItem: requestTo(GAME_API_URL, gameRoutes.hideItem),
};
