import type { GameUserRequest } from '@/api/contract/gameRoutes';
import type { SessionFields } from '@/api/contract/session';
import { isRefused } from '@/api/failures';
import { gameApi } from '@/api/game/gameApi';
import { sessionEnvelope } from '@/api/game/gameEnvelope';
import { withTimeout } from '@/helpers/time/timeout';
import { watch, watchEvery } from '@/store/sagas/requestWorker';
import { gameWorker, gameWorkerWithOneReport } from './gameRequestWorker';
import { orderWorker } from './orderWorker';
import { dropStaleAnswer } from './refreshPlayer';

const orNothing = <Answer>(request: Promise<Answer>) => request.catch(() => undefined);

/** How much longer than the player's record the walk information may take. */
const WALK_INFO_MS = 1000;

/** The game opens without the walk information too. Its header then shows no figure for it. */
async function askForUser(session: GameUserRequest) {
  const user = gameApi.apiGetUser(session);
  const walkInfo = orNothing(gameApi.apiGetWalkInfo(sessionEnvelope(session)));
  return [await user, await orNothing(withTimeout(walkInfo, WALK_INFO_MS))] as const;
}

/** For each action that makes a request: what it sends, and the action that reports the outcome. */
export const gameWatchers = {
  watchGetUser: watch(
    'GET_USER',
    dropStaleAnswer(
      gameWorker(
        askForUser,
        ([{ data: getApiGetUser }, walkInfo]) => [
          { type: 'SUCCESS_GET_USER', getApiGetUser, getApiWalk: walkInfo?.data },
          {
            type: 'GET_COIN_AMOUNT_ACTIVE_WALLET',
            isActiveWallet: Boolean(getApiGetUser.data?.user?.activeWallet),
          },
        ],
        (err) => ({ type: 'ERROR_GET_USER', err }),
      ),
    ),
  ),
  watchGetL2: watch(
    'GET_L2',
    gameWorker(
      (session: SessionFields) => gameApi.apiGetL2Coin(sessionEnvelope(session)),
      ({ data }) => ({ type: 'SUCCESS_GET_L2', getL2Coin: data }),
      (err) => ({ type: 'ERROR_GET_L2', err }),
    ),
  ),
  watchChooseCharacter: watchEvery(
    'CHOOSE_CHARACTER',
    gameWorkerWithOneReport(gameApi.apiChooseUser, (answer) => ({
      type: 'SUCCESS_CHOOSE_CHARACTER',
      getApiChooseUser: answer?.data,
    })),
  ),
  watchUpdateZibu: watchEvery(
    'UPDATE_ZIBU',
    dropStaleAnswer(
      gameWorker(
        gameApi.apiUpdateZibu,
        ({ data }) => ({ type: 'SUCCESS_UPDATE_ZIBU', getApiUpdateZibu: data }),
        (refusal) => ({ type: 'ERROR_UPDATE_ZIBU', getApiUpdateZibu: refusal?.data }),
      ),
    ),
  ),
  watchUpdateSpinEnergy: watchEvery(
    'UPDATE_SPIN_ENERGY',
    gameWorker(
      gameApi.apiUpdateSpinEnergy,
      ({ data }) => ({ type: 'SUCCESS_UPDATE_SPIN_ENERGY', getApiUpdateSpinEnergy: data }),
      (refusal) => ({ type: 'ERROR_UPDATE_SPIN_ENERGY', getApiUpdateSpinEnergy: refusal?.data }),
    ),
  ),
  watchRewardWalk: watchEvery(
    'GET_REWARK_WALK',
    gameWorker(
      gameApi.apiRewardWalk,
      ({ data }) => ({ type: 'SUCCESS_GET_REWARK_WALK', getRewardWalk: data }),
      // The phone then keeps the key of the claim, so that the same steps aren't paid twice.
      (err) => ({
        type: 'ERROR_GET_REWARK_WALK',
        err: isRefused({ response: err }) ? err : undefined,
      }),
    ),
  ),

  watchGetActivities: watchEvery(
    'GET_ACTIVITIES',
    orderWorker('getActivities', 'Workout', gameApi.apiGetActivities, (getApiGetActivities) => ({
      type: 'SUCCESS_GET_ACTIVITIES',
      getApiGetActivities,
    })),
  ),
  watchGetReward: watchEvery(
    'GET_REWARD',
    orderWorker('getReward', 'Reward for a workout', gameApi.apiGetReward, (getApiGetReward) => ({
      type: 'SUCCESS_GET_REWARD',
      getApiGetReward,
    })),
  ),
  watchCancelActivities: watchEvery(
    'CANCEL_ACTIVITIES',
    orderWorker(
      'cancelActivities',
      'End of a workout',
      gameApi.apiCancelActivities,
      (getApiCancelActivities) => ({
        type: 'SUCCESS_CANCEL_ACTIVITIES',
        getApiCancelActivities,
      }),
    ),
  ),

  watchBuyBeauty: watchEvery(
    'BUY_BEAUTY',
    orderWorker('buyBeauty', 'Beauty box', gameApi.apiBuyBeauty, (getApiBuyBeauty) => ({
      type: 'SUCCESS_BUY_BEAUTY',
      getApiBuyBeauty,
    })),
  ),
  watchBuyItem: watchEvery(
    'BUY_ITEM',
    orderWorker(
      'buyItem',
      'Purchase',
      gameApi.apiBuyItem,
      (getApiBuyItem) => ({ type: 'SUCCESS_BUY_ITEM', getApiBuyItem }),
      (refusal) => ({ type: 'ERROR_BUY_ITEM', err: refusal?.data }),
    ),
  ),
  watchUpgradeBuilding: watchEvery(
    'UPGRADE_BUILDING',
    orderWorker(
      'upgradeBuilding',
      'Next home',
      gameApi.apiUpgradeBuilding,
      (getApiUpgradeBuilding) => ({
        type: 'SUCCESS_UPGRADE_BUILDING',
        getApiUpgradeBuilding,
      }),
    ),
  ),
  watchUpgradesItem: watchEvery(
    'UPGRADE_ITEM',
    orderWorker('upgradesItem', 'Upgrade', gameApi.apiUpgradesItem, (answer) => ({
      type: 'SUCCESS_UPGRADE_ITEM',
      data: answer?.data,
    })),
  ),
  watchUpgradesAbility: watchEvery(
    'UPGRADE_ABILITY',
    orderWorker('upgradesAbility', 'Ability points', gameApi.apiUpgradesAbility, (answer) => ({
      type: 'SUCCESS_UPGRADE_ABILITY',
      data: answer?.data,
    })),
  ),
  watchRepairItem: watchEvery(
    'REPAIR_ITEM',
    orderWorker('repairItem', 'Repair', gameApi.apiRepairItem, (getApiRepairItem) => ({
      type: 'SUCCESS_REPAIR_ITEM',
      getApiRepairItem,
    })),
  ),
  watchHideItem: watchEvery(
    'HIDE_ITEM',
    orderWorker('hideItem', 'Hat or glove', gameApi.apiHideItem, (getApiHideItem) => ({
      type: 'SUCCESS_HIDE_ITEM',
      getApiHideItem,
    })),
  ),

  watchGetMatch: watchEvery(
    'GET_MATCH',
    orderWorker('match', 'Fight', gameApi.apiMatch, (getApiMatch) => ({
      type: 'SUCCESS_GET_MATCH',
      getApiMatch,
    })),
  ),
  watchGetSpin: watchEvery(
    'GET_SPIN',
    orderWorker('spin', 'Spin', gameApi.apiSpin, (getApiSpin) => ({
      type: 'SUCCESS_GET_SPIN',
      getApiSpin,
    })),
  ),
  watchGetHistory: watchEvery(
    'GET_HISTORY',
    gameWorkerWithOneReport(gameApi.apiHistory, (getApiHistory) => ({
      type: 'SUCCESS_GET_HISTORY',
      getApiHistory,
    })),
  ),
  watchGetLeaderBoard: watchEvery(
    'GET_LEADERBOARD',
    gameWorkerWithOneReport(gameApi.apiLeaderBoard, (getApiLeaderBoard) => ({
      type: 'SUCCESS_GET_LEADERBOARD',
      getApiLeaderBoard,
    })),
  ),
  watchGetLeaderBoardWalk: watchEvery(
    'GET_LEADERBOARD_WALK',
    gameWorkerWithOneReport(gameApi.apiLeaderBoardWalk, (getApiLBWalk) => ({
      type: 'SUCCESS_GET_LEADERBOARD_WALK',
      getApiLBWalk,
    })),
  ),
};
