/*
 * Types the actions that change the state of the game, and builds them from the routes of the
 * service, so that the type of an answer follows from its route. Results gives the payload for
 * each type, GameResult turns these into the union that the workers report with, and GameAction
 * adds what gameActions creates. The reducers pick one member of it with GameActionOf. The imports
 * are types only, so nothing here runs.
 */
import type { GameOptions } from '@/api/contract/gameRecords';
import type { gameAltRoutes, gameRoutes } from '@/api/contract/gameRoutes';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { Answered, AnswerOf, Refused } from '@/api/contract/route';
import type { gameActions } from './gameActions';

type Routes = typeof gameRoutes & typeof gameAltRoutes;

/** The answer of the service, or its refusal. `success` tells which. */
export type GameReply<Name extends keyof Routes> = AnswerOf<Routes[Name]> | Refused;

/** Undefined when no answer came. */
type Body<Name extends keyof Routes> = GameReply<Name> | undefined;
/**
 * The HTTP answer with its status. Here success lies one level deeper than in a Body, at
 * data.success, so a reducer has to know which of the two its action carries.
 */
type Whole<Name extends keyof Routes> =
  HttpAnswer<AnswerOf<Routes[Name]>> | HttpAnswer<Refused> | undefined;

interface Failed {
  err: HttpAnswer<Refused> | undefined;
}

/**
 * The results of the game's requests. Most refusals arrive under a SUCCESS type too: the `success`
 * in their content tells the difference.
 */
interface Results {
  SUCCESS_GET_USER: { getApiGetUser: Body<'getUser'>; getApiWalk: Body<'walkInfo'> };
  ERROR_GET_USER: Failed;
  GET_COIN_AMOUNT_ACTIVE_WALLET: { isActiveWallet: boolean };
  SUCCESS_GET_L2: { getL2Coin: Body<'l2Coin'> };
  ERROR_GET_L2: Failed;
  SUCCESS_CHOOSE_CHARACTER: { getApiChooseUser: Body<'chooseUser'> };
  SUCCESS_UPDATE_ZIBU: { getApiUpdateZibu: Body<'updateZibu'> };
  /**
   * Has the same key as the success, with the refusal's body or undefined in it, and no err as in
   * Failed.
   */
  ERROR_UPDATE_ZIBU: { getApiUpdateZibu: Body<'updateZibu'> };
  SUCCESS_UPDATE_SPIN_ENERGY: { getApiUpdateSpinEnergy: Body<'updateSpinEnergy'> };
  ERROR_UPDATE_SPIN_ENERGY: { getApiUpdateSpinEnergy: Body<'updateSpinEnergy'> };
  SUCCESS_GET_REWARK_WALK: { getRewardWalk: Body<'rewardWalk'> };
  ERROR_GET_REWARK_WALK: Failed;
  SUCCESS_GET_ACTIVITIES: { getApiGetActivities: Whole<'getActivities'> };
  SUCCESS_GET_REWARD: { getApiGetReward: Whole<'getReward'> };
  SUCCESS_CANCEL_ACTIVITIES: { getApiCancelActivities: Whole<'cancelActivities'> };
  SUCCESS_BUY_BEAUTY: { getApiBuyBeauty: Whole<'buyBeauty'> };
  SUCCESS_BUY_ITEM: { getApiBuyItem: Whole<'buyItem'> };
  /**
   * The body of the refusal alone, while Failed holds the whole HTTP answer.
   */
  ERROR_BUY_ITEM: { err: Refused | undefined };
  SUCCESS_UPGRADE_BUILDING: { getApiUpgradeBuilding: Whole<'upgradeBuilding'> };
  SUCCESS_UPGRADE_ITEM: { data: Body<'upgradesItem'> };
  SUCCESS_UPGRADE_ABILITY: { data: Body<'upgradesAbility'> };
  SUCCESS_REPAIR_ITEM: { getApiRepairItem: Whole<'repairItem'> };
  SUCCESS_GET_MATCH: { getApiMatch: Whole<'match'> };
  SUCCESS_GET_HISTORY: { getApiHistory: Whole<'history'> };
  SUCCESS_GET_LEADERBOARD: { getApiLeaderBoard: Whole<'leaderBoard'> };
  SUCCESS_GET_LEADERBOARD_WALK: { getApiLBWalk: Whole<'leaderBoardWalk'> };
  SUCCESS_GET_SPIN: { getApiSpin: Whole<'spin'> };
  SUCCESS_HIDE_ITEM: { getApiHideItem: Whole<'hideItem'> };
  // No screen can ask for these four yet.
  SUCCESS_GET_VERSION: { getApiVersion: HttpAnswer<Answered<unknown>> };
  SUCCESS_SET_VERSION: { setApiVersion: HttpAnswer<Answered<unknown>> };
  SUCCESS_BG_MUSIC: { setApiBgMusic: HttpAnswer<Answered<GameOptions>> };
  SUCCESS_GAME_SOUND: { setApiGameSound: HttpAnswer<Answered<GameOptions>> };
}

/**
 * Each entry gets its key as type, and the index at the end turns the record into a union. The
 * entry GET_COIN_AMOUNT_ACTIVE_WALLET becomes an action of that type with isActiveWallet, so a
 * check of type narrows the payload.
 */
export type GameResult = { [Type in keyof Results]: { type: Type } & Results[Type] }[keyof Results];

/** Every action that changes the state of the game. */
export type GameAction =
  | ReturnType<(typeof gameActions)[keyof typeof gameActions]>
  | GameResult
  // Two flags that no screen sets yet.
  | { type: 'RECEIVE_INCOME'; data: boolean }
  | { type: 'SHOW_INFOR_SUBSCRISE'; data: boolean };

export type GameActionOf<Type extends GameAction['type']> = Extract<GameAction, { type: Type }>;
