import type { GameLists, GameOptions, GameUser, WalkInfo } from '@/api/contract/gameRecords';
import type { GameSessionCredentials } from '@/api/contract/gameRoutes';
import type { Answered, Refused } from '@/api/contract/route';
import { WALK_REWARD_DOL } from '@/config/game/gameConstants';
import { UPGRADE_RESULT_FAIL } from '@/config/game/gameIds';
import type { GameCharacter, GameHomeEntry, RankEntry } from '../content';
import { createGameReducer } from '../createGameReducer';
import type { GameReply } from '../gameResults';

/** The game record of the user, and the last reply to each kind of request. */
interface UserVelmoState {
  /** Empty until the service has answered. */
  userPellgrove: Partial<GameUser>;
  /** The service no longer knows the session. */
  expiredToken?: boolean;
  walkInfor?: WalkInfo;
  /** The lists that are also stored on the phone. */
  dataLocal?: GameLists;
  L2CoinInfor?: { balance: number } | Refused;
  isActiveWallet?: boolean;
  dataUser?: GameSessionCredentials;
  usedItem?: GameCharacter;
  homeUser?: GameHomeEntry;
  rankUser?: RankEntry;
  paramsActivities?: unknown;

  listHistory?: GameReply<'history'>;
  listLeaderBoard?: GameReply<'leaderBoard'>;
  listLBWalk?: GameReply<'leaderBoardWalk'>;
  getApiHideItem?: GameReply<'hideItem'>;

  successRewardWalk?: GameReply<'rewardWalk'>;
  successGetActivities?: GameReply<'getActivities'>;
  successGetReward?: GameReply<'getReward'>;
  successCancelActivities?: GameReply<'cancelActivities'>;
  successBuyBeauty?: GameReply<'buyBeauty'>;
  successBuyItem?: GameReply<'buyItem'>;
  successUpgradeBuilding?: GameReply<'upgradeBuilding'>;
  successUpgradesItem?: GameReply<'upgradesItem'>;
  successUpgradesAbility?: GameReply<'upgradesAbility'>;
  successRepairItem?: GameReply<'repairItem'>;
  successMatch?: GameReply<'match'>;
  dataSpin?: GameReply<'spin'>;

  getApiVersion?: unknown;
  setApiVersion?: Answered<unknown>;
  setApiBgMusic?: Answered<GameOptions>;
  setApiGameSound?: Answered<GameOptions>;
}

/** The replies that DELETE_SUCCESS removes once a screen has told the user about them. */
const REPORTED = [
  'successRewardWalk',
  'successGetActivities',
  'successGetReward',
  'successCancelActivities',
  'successBuyBeauty',
  'successBuyItem',
  'successUpgradeBuilding',
  'successUpgradesItem',
  'successUpgradesAbility',
  'successRepairItem',
  'successMatch',
  'dataSpin',
  'setApiVersion',
] as const;

type Reply<Data> = Answered<Data> | Refused | undefined;

/** The data of a reply. Some refusals have data, too. */
const dataOf = <Data>(reply: Reply<Data>): Data | undefined =>
  reply && 'data' in reply ? reply.data : undefined;

/** The data of a reply, unless it is a refusal. */
const successDataOf = <Data>(reply: Reply<Data>): Data | undefined =>
  reply?.success ? dataOf(reply) : undefined;

/** Changes the user record, if there is data to change it with. */
const withUser = <Data>(
  state: UserVelmoState,
  data: Data | undefined,
  changes: (data: Data, user: Partial<GameUser>) => Partial<GameUser>,
): UserVelmoState => {
  const user = state.userPellgrove;
  return data ? { ...state, userPellgrove: { ...user, ...changes(data, user) } } : state;
};

const all = (changes: Partial<GameUser>) => changes;

const switches = (option: GameOptions, user: Partial<GameUser>) => ({
  option: { ...user.option, ...option },
});

/**
 * Replaces the user record and the lists, if the reply has them. Most replies bring the lists that are there:
 * those stay the same object, or the phone would store them again.
 */
function entered(
  state: UserVelmoState,
  reply: Reply<{ user: GameUser; lists: GameLists }>,
): UserVelmoState {
  const data = dataOf(reply);
  if (!data?.user) return state;
  const isKnown = JSON.stringify(data.lists) === JSON.stringify(state.dataLocal);
  const dataLocal = isKnown ? state.dataLocal : data.lists;
  return { ...state, userPellgrove: data.user, dataLocal };
}

export const userVelmoReducer = createGameReducer<UserVelmoState>(
  { userPellgrove: {} },
  {
    SUCCESS_GET_USER: (state, { getApiGetUser, getApiWalk }) => {
      const next = entered(state, getApiGetUser);
      const walkInfor = successDataOf(getApiWalk) ?? state.walkInfor;
      return next === state ? state : { ...next, walkInfor };
    },
    SUCCESS_CHOOSE_CHARACTER: (state, { getApiChooseUser }) => entered(state, getApiChooseUser),
    GET_COIN_AMOUNT_ACTIVE_WALLET: (state, { isActiveWallet }) => ({ ...state, isActiveWallet }),
    SUCCESS_GET_L2: (state, { getL2Coin }) => ({ ...state, L2CoinInfor: dataOf(getL2Coin) }),
    // Without an answer, the last balance is still the best that is known.
    ERROR_GET_L2: (state, { err }) => (err ? { ...state, L2CoinInfor: err.data } : state),
    SET_EXPIRED_TOKEN: (state, { data }) => ({ ...state, expiredToken: data }),

    SET_USER_TOKEN: (state, { data }) => ({ ...state, dataUser: data }),
    SET_ITEMS: (state, { data }) => ({ ...state, usedItem: data }),
    SET_HOME: (state, { data }) => ({ ...state, homeUser: data }),
    SET_RANK: (state, { data }) => ({ ...state, rankUser: data }),
    SET_ACTIVITY_LOCAL: (state, { data }) => ({ ...state, paramsActivities: data }),

    SUCCESS_UPDATE_ZIBU: (state, { getApiUpdateZibu }) =>
      withUser(state, dataOf(getApiUpdateZibu), ({ zibu }) => ({ zibu })),
    SUCCESS_UPDATE_SPIN_ENERGY: (state, { getApiUpdateSpinEnergy }) =>
      withUser(state, dataOf(getApiUpdateSpinEnergy), ({ extraSpin, spin, energy }, user) => ({
        spinItem: { shieldTime: 0, lucky: 0, ...user.spinItem, extraSpin },
        spin,
        energy,
      })),

    /**
     * The service counts the claims, but doesn't send the new balance. Each claim has the same reward. After a
     * retry of a claim whose answer was lost, the balance may already include it: then the count is the same.
     */
    SUCCESS_GET_REWARK_WALK: (state, { getRewardWalk }) => {
      const walk = successDataOf(getRewardWalk);
      if (!walk) return state;
      const { walkCount, lastRewardTime, dailyRewardCount } = walk;
      const reward = walkCount === state.walkInfor?.walkCount ? 0 : WALK_REWARD_DOL;
      return {
        ...withUser(state, walk, (_, { dol = 0 }) => ({ dol: dol + reward })),
        walkInfor: { walkCount, lastRewardTime, dailyRewardCount },
        successRewardWalk: getRewardWalk,
      };
    },
    ERROR_GET_REWARK_WALK: (state, { err }) => ({ ...state, successRewardWalk: err?.data }),

    SUCCESS_GET_ACTIVITIES: (state, { getApiGetActivities: answer }) => ({
      ...withUser(state, dataOf(answer?.data), all),
      successGetActivities: answer?.data,
    }),
    SUCCESS_GET_REWARD: (state, { getApiGetReward: answer }) => ({
      ...withUser(state, dataOf(answer?.data), all),
      successGetReward: answer?.data,
    }),
    SUCCESS_CANCEL_ACTIVITIES: (state, { getApiCancelActivities: answer }) => ({
      ...withUser(state, dataOf(answer?.data), all),
      successCancelActivities: answer?.data,
    }),
    SUCCESS_UPGRADE_BUILDING: (state, { getApiUpgradeBuilding: answer }) => ({
      ...withUser(state, dataOf(answer?.data), all),
      successUpgradeBuilding: answer?.data,
    }),

    SUCCESS_BUY_BEAUTY: (state, { getApiBuyBeauty: answer }) => ({
      ...withUser(state, successDataOf(answer?.data), ({ beauty, zibu }) => ({ beauty, zibu })),
      successBuyBeauty: answer?.data,
    }),
    /**
     * A purchase can use up all Zibu, so 0 is a real value there. In the other fields the service
     * sends 0 for "unchanged".
     */
    SUCCESS_BUY_ITEM: (state, { getApiBuyItem: answer }) => ({
      ...withUser(state, dataOf(answer?.data), ({ spinItem, energy, zibu }, user) => ({
        spinItem: spinItem || user.spinItem,
        energy: energy || user.energy,
        zibu: zibu ?? user.zibu,
      })),
      successBuyItem: answer?.data,
    }),
    ERROR_BUY_ITEM: (state, { err }) => ({ ...state, successBuyItem: err }),

    /** When an upgrade fails and the item keeps its level, only the balances have changed. */
    SUCCESS_UPGRADE_ITEM: (state, { data }) => ({
      ...withUser(state, successDataOf(data), (data, user) => {
        const { upgrade, dol, ability, items, spinItem = user.spinItem } = data;
        const balances = { dol, spinItem };
        return upgrade?.result === UPGRADE_RESULT_FAIL ? balances : { ...balances, ability, items };
      }),
      successUpgradesItem: data,
    }),
    SUCCESS_UPGRADE_ABILITY: (state, { data }) => ({
      ...withUser(state, successDataOf(data), ({ ability, exp }) => ({ ability, exp })),
      successUpgradesAbility: data,
    }),
    SUCCESS_REPAIR_ITEM: (state, { getApiRepairItem: answer }) => ({
      ...withUser(state, successDataOf(answer?.data), ({ ability, items, user }) => ({
        ability,
        items,
        zibu: user?.zibu,
      })),
      successRepairItem: answer?.data,
    }),
    SUCCESS_HIDE_ITEM: (state, { getApiHideItem: answer }) => ({
      ...withUser(state, successDataOf(answer?.data), ({ items }) => ({ items })),
      getApiHideItem: answer?.data,
    }),

    SUCCESS_GET_MATCH: (state, { getApiMatch: answer }) => ({
      ...withUser(state, successDataOf(answer?.data)?.user, all),
      successMatch: answer?.data,
    }),
    SUCCESS_GET_SPIN: (state, { getApiSpin: answer }) => ({
      ...withUser(state, successDataOf(answer?.data), ({ spin, spinItem, dol, exp, energy }) => ({
        spin,
        spinItem,
        dol,
        exp,
        energy,
      })),
      dataSpin: answer?.data,
    }),

    // When no answer comes, the last list stays.
    SUCCESS_GET_HISTORY: (state, { getApiHistory: answer }) =>
      answer ? { ...state, listHistory: answer.data } : state,
    SUCCESS_GET_LEADERBOARD: (state, { getApiLeaderBoard: answer }) =>
      answer ? { ...state, listLeaderBoard: answer.data } : state,
    SUCCESS_GET_LEADERBOARD_WALK: (state, { getApiLBWalk: answer }) =>
      answer ? { ...state, listLBWalk: answer.data } : state,

    SUCCESS_GET_VERSION: (state, { getApiVersion }) => ({
      ...state,
      getApiVersion: getApiVersion.data.data,
    }),
    SUCCESS_SET_VERSION: (state, { setApiVersion }) => ({
      ...state,
      setApiVersion: setApiVersion.data,
    }),
    SUCCESS_BG_MUSIC: (state, { setApiBgMusic: { data: reply } }) => ({
      ...withUser(state, reply.data, switches),
      setApiBgMusic: reply,
    }),
    SUCCESS_GAME_SOUND: (state, { setApiGameSound: { data: reply } }) => ({
      ...withUser(state, reply.data, switches),
      setApiGameSound: reply,
    }),

    DELETE_SUCCESS: (state) => {
      const rest = { ...state };
      for (const reply of REPORTED) delete rest[reply];
      return rest;
    },
  },
);
