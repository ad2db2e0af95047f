import { GAME_API_URL, GAME_API_URL_ALT } from '@/config/appConfig';
import { gameAltRoutes, gameRoutes } from '../contract/gameRoutes';
import { requestTo } from '../http';

/** Every request to the game's service. */
export const gameApi = {
  apiGetUser: requestTo(GAME_API_URL, gameRoutes.getUser),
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
