import type { Action } from 'redux';
import { typeTable } from '../typeTable';

/** The requests that change something for the player. */
const CHANGES = [
  'REPAIR_ITEM',
  'UPGRADE_ITEM',
  'GET_ACTIVITIES',
  'GET_REWARD',
  'CANCEL_ACTIVITIES',
  'BUY_BEAUTY',
  'BUY_ITEM',
  'UPGRADE_BUILDING',
  'GET_MATCH',
  'GET_SPIN',
  'HIDE_ITEM',
  'UPGRADE_ABILITY',
  'GET_REWARK_WALK',
] as const;

/** The requests to the service of the game. Their results have the same names with a prefix. */
const REQUESTS = [
  ...CHANGES,
  'GET_USER',
  'CHOOSE_CHARACTER',
  'GET_HISTORY',
  'GET_LEADERBOARD',
  'GET_LEADERBOARD_WALK',
  'GET_VERSION',
  'SET_VERSION',
  'GAME_SOUND',
  'BG_MUSIC',
  'GET_L2',
  'UPDATE_ZIBU',
  'UPDATE_SPIN_ENERGY',
] as const;

const SINGLES = [
  'SET_USER_TOKEN',
  'SET_ITEMS',
  'SET_HOME',
  'SET_RANK',
  'SHOW_DETAIL',
  'CLOSE_DETAIL',
  'NOTI_UPGRADE_ITEM',
  'UPGRADING',
  'SHOW_BUY_ITEM',
  'CLOSE_SHOW_BUY_ITEM',
  'SET_ACTIVITIES',
  'SHOW_TIME_ACTIVITIES',
  'SHOW_REWARD_ACTIVITIES',
  'STATUS_MODAL_BOX',
  'STATUS_POPUP',
  'STATUS_LOADING',
  'DELETE_SUCCESS',
  'RECEIVE_INCOME',
  'NOTI_VERSION',
  'LOCK_ACTION',
  'UPDATE_PARAMS',
  'HANDLE_SHOW_TIME',
  'SHOW_RANK',
  'SET_BUILDING_LOCAL',
  'SET_ACTIVITY_LOCAL',
  'SHOW_RANDOM_BOX_POPUP',
  'SHOW_REWARD_RANDOM_BOX_POPUP',
  'SET_EXPIRED_TOKEN',
  'CHANGE_LEADERBOARD',
  'SHOW_SCREEN',
  'CLOSE_SCREEN',
  'ADS_ENERGY',
  'ADS_SPIN',
  'GET_COIN_AMOUNT_ACTIVE_WALLET',
  'SHOW_WELCOME',
  'SHOW_INFOR_SUBSCRISE',
] as const;

export type GameRequestType = (typeof REQUESTS)[number];

export type GameActionType =
  | GameRequestType
  | `SUCCESS_${GameRequestType}`
  | `ERROR_${GameRequestType}`
  | (typeof SINGLES)[number];

/** Every action of the game that changes its slices or reaches its service. */
export const gameActionTypes = typeTable<GameActionType>([
  ...REQUESTS.flatMap((type) => [type, `SUCCESS_${type}`, `ERROR_${type}`] as const),
  ...SINGLES,
]);

export const isChange = ({ type }: Action): boolean => CHANGES.some((change) => change === type);

/** Whether the action reports how a request that changes something has ended. */
export const isChangeResult = ({ type }: Action): boolean =>
  CHANGES.some((change) => [`SUCCESS_${change}`, `ERROR_${change}`].includes(type));
