/*
 * Ties each of the game's actions to the type of the value it carries, and builds the creators
 * that the screens call. `Requests` takes most of its bodies from the route contracts, and
 * `Signals` gives the values of further actions. `withData` looks a type up in both together,
 * which fixes the argument and the `data` of its creator. At run time a creator only wraps its
 * argument in a plain object: the checks are the compiler's alone.
 */
import type { GameSessionCredentials, gameAltRoutes, gameRoutes } from '@/api/contract/gameRoutes';
import type { SentTo } from '@/api/contract/route';
import type { SessionFields } from '@/api/contract/session';
import type { PurchaseKind } from '@/config/game/popups';
import type {
  GameActivityEntry,
  GameCharacter,
  GameHomeEntry,
  RankEntry,
  WornItem,
} from './content';
import type { GameActionType, GameRequestType } from './gameActionTypes';
import type { GameOverlay, GamePopup, ShowScreenPayload } from './overlays';

/**
 * Joins the names of both route tables, so a request can take its body from either.
 */
type Routes = typeof gameRoutes & typeof gameAltRoutes;
/**
 * `Name` has to be a key of the joined tables, so a misspelt route name doesn't compile.
 */
type Sent<Name extends keyof Routes> = SentTo<Routes[Name]>;

/** What each request carries: the body that goes to the service. */
interface Requests extends Record<GameRequestType, unknown> {
  /**
   * The base record already gives every request type the value `unknown`. A request without a line
   * here, such as `GET_VERSION`, therefore compiles, but its data isn't checked.
   */
  GET_USER: Sent<'getUser'>;
  /**
   * The names of types and routes follow no common pattern (`CHOOSE_CHARACTER` goes with
   * `chooseUser`), so each pair is written out by hand.
   */
  CHOOSE_CHARACTER: Sent<'chooseUser'>;
  REPAIR_ITEM: Sent<'repairItem'>;
  UPGRADE_ITEM: Sent<'upgradesItem'>;
  GET_ACTIVITIES: Sent<'getActivities'>;
  GET_REWARD: Sent<'getReward'>;
  CANCEL_ACTIVITIES: Sent<'cancelActivities'>;
  BUY_BEAUTY: Sent<'buyBeauty'>;
  BUY_ITEM: Sent<'buyItem'>;
  UPGRADE_BUILDING: Sent<'upgradeBuilding'>;
  GET_MATCH: Sent<'match'>;
  GET_HISTORY: Sent<'history'>;
  GET_LEADERBOARD: Sent<'leaderBoard'>;
  GET_LEADERBOARD_WALK: Sent<'leaderBoardWalk'>;
  /**
   * The two sound settings carry a plain boolean instead of a body taken from a route.
   */
  GAME_SOUND: boolean;
  BG_MUSIC: boolean;
  GET_SPIN: Sent<'spin'>;
  HIDE_ITEM: Sent<'hideItem'>;
  UPGRADE_ABILITY: Sent<'upgradesAbility'>;
  GET_REWARK_WALK: Sent<'rewardWalk'>;
  /** Encrypted before it is sent. */
  GET_L2: SessionFields;
  UPDATE_ZIBU: Sent<'updateZibu'>;
  UPDATE_SPIN_ENERGY: Sent<'updateSpinEnergy'>;
}

/**
 * There is no base record here, so a signal needs its own line before `withData` accepts it. The
 * keys aren't checked against `GameActionType` and may lie outside it, as `SHOW_MODAL_STATUS`
 * does.
 */
interface Signals {
  SET_USER_TOKEN: GameSessionCredentials;
  SET_ITEMS: GameCharacter;
  SET_HOME: GameHomeEntry;
  SET_RANK: RankEntry;
  SET_ACTIVITIES: GameActivityEntry[];
  SHOW_DETAIL: WornItem;
  /**
   * With `undefined` as its value, the creator can be called without an argument.
   */
  CLOSE_DETAIL: undefined;
  /**
   * `undefined` also fits `unknown`, so here the argument is optional and may be of any type.
   */
  SHOW_BUY_ITEM: unknown;
  CLOSE_SHOW_BUY_ITEM: undefined;
  NOTI_UPGRADE_ITEM: boolean;
  UPGRADING: boolean;
  SHOW_REWARD_ACTIVITIES: boolean;
  STATUS_MODAL_BOX: { type: PurchaseKind } | undefined;
  /** Opens the popup when it is closed, and closes it when it is open. */
  STATUS_POPUP: GamePopup | undefined;
  STATUS_LOADING: boolean;
  NOTI_VERSION: unknown;
  LOCK_ACTION: boolean;
  HANDLE_SHOW_TIME: boolean;
  SHOW_RANK: boolean;
  SET_BUILDING_LOCAL: unknown;
  SET_ACTIVITY_LOCAL: unknown;
  SHOW_RANDOM_BOX_POPUP: boolean;
  SHOW_REWARD_RANDOM_BOX_POPUP: boolean;
  SET_EXPIRED_TOKEN: boolean;
  CHANGE_LEADERBOARD: undefined;
  SHOW_SCREEN: ShowScreenPayload;
  CLOSE_SCREEN: { name: GameOverlay };
  ADS_ENERGY: boolean;
  ADS_SPIN: boolean;
  SHOW_WELCOME: boolean;
  /** The result of a request, which waits until an open popup is closed. Undefined removes it. */
  SHOW_MODAL_STATUS: GamePopup | undefined;
  GET_NOTE_INFO: undefined;
  GET_BUILDINGS: undefined;
}

/**
 * One map from an action's type to its value. Its keys are the types that `withData` accepts.
 */
type Carried = Requests & Signals;

/** Makes the argument optional where the action can do without a value. */
type Given<Data> = undefined extends Data ? [data?: Data] : [data: Data];

/**
 * The tuple from `Given` becomes the parameter list: `showWelcome` must get its boolean, while
 * `closeDetailItem()` may stay empty. The action has a `data` key either way, with `undefined` in
 * it when nothing was given.
 */
type Creator<Type extends keyof Carried> = (...given: Given<Carried[Type]>) => {
  type: Type;
  data: Carried[Type];
};

/** Makes the action creator for a type. The first line gives each action the type of its own data. */
function withData<Type extends keyof Carried>(type: Type): Creator<Type>;
/**
 * Callers see only the signature above. This body works with `string` and `unknown`, so the
 * compiler compares the two only loosely, and a change to the returned object has to be checked
 * against `Creator` by hand.
 */
function withData(type: string) {
  return (data?: unknown) => ({ type, data });
}

/**
 * For types that have no line in the maps above. The type must belong to `GameActionType`, and the
 * action has no `data` key at all.
 */
const withoutData =
  <Type extends GameActionType>(type: Type) =>
  () => ({ type });

/** Every action that the game's screens send. */
export const gameActions = {
  updateSpinEnergy: withData('UPDATE_SPIN_ENERGY'),
  updateZibu: withData('UPDATE_ZIBU'),
  getL2Infor: withData('GET_L2'),
  showWelcome: withData('SHOW_WELCOME'),
  getAdsSpin: withData('ADS_SPIN'),
  getAdsEnergy: withData('ADS_ENERGY'),
  getLeaderBoardWalk: withData('GET_LEADERBOARD_WALK'),
  getRewardWalk: withData('GET_REWARK_WALK'),
  changeLeaderBoard: withData('CHANGE_LEADERBOARD'),
  toggleHideItem: withData('HIDE_ITEM'),
  setUserToken: withData('SET_USER_TOKEN'),
  getNoteInfo: withData('GET_NOTE_INFO'),
  showModalStatus: withData('SHOW_MODAL_STATUS'),
  getUser: withData('GET_USER'),
  chooseCharacter: withData('CHOOSE_CHARACTER'),
  setItemUser: withData('SET_ITEMS'),
  showDetailItem: withData('SHOW_DETAIL'),
  closeDetailItem: withData('CLOSE_DETAIL'),
  repairItem: withData('REPAIR_ITEM'),
  upgradesItem: withData('UPGRADE_ITEM'),
  showBuyItem: withData('SHOW_BUY_ITEM'),
  closeShowBuyItem: withData('CLOSE_SHOW_BUY_ITEM'),
  getBuildings: withData('GET_BUILDINGS'),
  setInforActivities: withData('SET_ACTIVITIES'),
  statusModalBox: withData('STATUS_MODAL_BOX'),
  statusPopupNoti: withData('STATUS_POPUP'),
  buyBeauty: withData('BUY_BEAUTY'),
  statusShowLoading: withData('STATUS_LOADING'),
  deleteSuccess: withoutData('DELETE_SUCCESS'),
  upgradeBuilding: withData('UPGRADE_BUILDING'),
  buyItem: withData('BUY_ITEM'),
  getActivities: withData('GET_ACTIVITIES'),
  showTimeActivities: withoutData('SHOW_TIME_ACTIVITIES'),
  showActivityReward: withData('SHOW_REWARD_ACTIVITIES'),
  getActivityReward: withData('GET_REWARD'),
  cancelActivities: withData('CANCEL_ACTIVITIES'),
  showNotiUpgrade: withData('NOTI_UPGRADE_ITEM'),
  showUpgrading: withData('UPGRADING'),
  getMatch: withData('GET_MATCH'),
  getHistory: withData('GET_HISTORY'),
  getLeaderBoard: withData('GET_LEADERBOARD'),
  notiVersion: withData('NOTI_VERSION'),
  toggleSwitchGameSound: withData('GAME_SOUND'),
  toggleSwitchBgMusic: withData('BG_MUSIC'),
  getSpin: withData('GET_SPIN'),
  lockAction: withData('LOCK_ACTION'),
  updateParams: withoutData('UPDATE_PARAMS'),
  handleShowTime: withData('HANDLE_SHOW_TIME'),
  setHomeUser: withData('SET_HOME'),
  setRankUser: withData('SET_RANK'),
  showRankAction: withData('SHOW_RANK'),
  setBuildingLocal: withData('SET_BUILDING_LOCAL'),
  setActivityLocal: withData('SET_ACTIVITY_LOCAL'),
  upgradesAbility: withData('UPGRADE_ABILITY'),
  showRandomBoxPopup: withData('SHOW_RANDOM_BOX_POPUP'),
  showRewardRandomBoxPopup: withData('SHOW_REWARD_RANDOM_BOX_POPUP'),
  setExpiredToken: withData('SET_EXPIRED_TOKEN'),
  showScreen: withData('SHOW_SCREEN'),
  closeScreen: withData('CLOSE_SCREEN'),
};
