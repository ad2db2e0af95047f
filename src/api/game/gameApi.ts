import { GAME_API_URL, GAME_API_URL_ALT } from '@/config/appConfig';
import { gameAltRoutes, gameRoutes } from '../contract/gameRoutes';
import type { Encryption, Fields, Route, Sent } from '../contract/route';
import { post } from '../http';

const at =
  (base: string) =>
  <F extends Fields, Answer, E extends Encryption>(route: Route<F, Answer, E>) =>
  (body: Sent<F, E>) =>
    post(base, route, body);

const game = at(GAME_API_URL);
const alt = at(GAME_API_URL_ALT);

/** Every request to the game's service. */
export const gameApi = {
  apiGetUser: game(gameRoutes.getUser),
  apiGetWalkInfo: alt(gameAltRoutes.walkInfo),
  apiGetL2Coin: alt(gameAltRoutes.l2Coin),
  apiChooseUser: game(gameRoutes.chooseUser),
  apiUpdateZibu: game(gameRoutes.updateZibu),
  apiUpdateSpinEnergy: game(gameRoutes.updateSpinEnergy),
  apiRewardWalk: game(gameRoutes.rewardWalk),
  apiGetActivities: game(gameRoutes.getActivities),
  apiGetReward: game(gameRoutes.getReward),
  apiCancelActivities: game(gameRoutes.cancelActivities),
  apiBuyBeauty: game(gameRoutes.buyBeauty),
  apiBuyItem: game(gameRoutes.buyItem),
  apiUpgradeBuilding: game(gameRoutes.upgradeBuilding),
  apiUpgradesItem: game(gameRoutes.upgradesItem),
  apiUpgradesAbility: game(gameRoutes.upgradesAbility),
  apiRepairItem: game(gameRoutes.repairItem),
  apiMatch: game(gameRoutes.match),
  apiHistory: game(gameRoutes.history),
  apiLeaderBoard: game(gameRoutes.leaderBoard),
  apiLeaderBoardWalk: game(gameRoutes.leaderBoardWalk),
  apiSpin: game(gameRoutes.spin),
  apiHideItem: game(gameRoutes.hideItem),
};
