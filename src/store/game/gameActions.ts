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

type Routes = typeof gameRoutes & typeof gameAltRoutes;
type Sent<Name extends keyof Routes> = SentTo<Routes[Name]>;

/** What each request carries: the body that goes to the service. */
interface Requests extends Record<GameRequestType, unknown> {
  GET_USER: Sent<'getUser'>;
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

interface Signals {
  SET_USER_TOKEN: GameSessionCredentials;
  SET_ITEMS: GameCharacter;
  SET_HOME: GameHomeEntry;
  SET_RANK: RankEntry;
  SET_ACTIVITIES: GameActivityEntry[];
  SHOW_DETAIL: WornItem;
  CLOSE_DETAIL: undefined;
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

type Carried = Requests & Signals;

/** Makes the argument optional where the action can do without a value. */
type Given<Data> = undefined extends Data ? [data?: Data] : [data: Data];

type Creator<Type extends keyof Carried> = (...given: Given<Carried[Type]>) => {
  type: Type;
  data: Carried[Type];
};

// The first line gives each action the type of its own data. The function itself is the same for all.
function carrying<Type extends keyof Carried>(type: Type): Creator<Type>;
function carrying(type: string) {
  return (data?: unknown) => ({ type, data });
}

const alone =
  <Type extends GameActionType>(type: Type) =>
  () => ({ type });

/** Every action that the game's screens send. */
export const gameActions = {
  updateSpinEnergy: carrying('UPDATE_SPIN_ENERGY'),
  updateZibu: carrying('UPDATE_ZIBU'),
  getL2Infor: carrying('GET_L2'),
  showWelcome: carrying('SHOW_WELCOME'),
  getAdsSpin: carrying('ADS_SPIN'),
  getAdsEnergy: carrying('ADS_ENERGY'),
  getLeaderBoardWalk: carrying('GET_LEADERBOARD_WALK'),
  getRewardWalk: carrying('GET_REWARK_WALK'),
  changeLeaderBoard: carrying('CHANGE_LEADERBOARD'),
  toggleHideItem: carrying('HIDE_ITEM'),
  setUserToken: carrying('SET_USER_TOKEN'),
  getNoteInfo: carrying('GET_NOTE_INFO'),
  showModalStatus: carrying('SHOW_MODAL_STATUS'),
  getUser: carrying('GET_USER'),
  chooseCharacter: carrying('CHOOSE_CHARACTER'),
  setItemUser: carrying('SET_ITEMS'),
  showDetailItem: carrying('SHOW_DETAIL'),
  closeDetailItem: carrying('CLOSE_DETAIL'),
  repairItem: carrying('REPAIR_ITEM'),
  upgradesItem: carrying('UPGRADE_ITEM'),
  showBuyItem: carrying('SHOW_BUY_ITEM'),
  closeShowBuyItem: carrying('CLOSE_SHOW_BUY_ITEM'),
  getBuildings: carrying('GET_BUILDINGS'),
  setInforActivities: carrying('SET_ACTIVITIES'),
  statusModalBox: carrying('STATUS_MODAL_BOX'),
  statusPopupNoti: carrying('STATUS_POPUP'),
  buyBeauty: carrying('BUY_BEAUTY'),
  statusShowLoading: carrying('STATUS_LOADING'),
  deleteSuccess: alone('DELETE_SUCCESS'),
  upgradeBuilding: carrying('UPGRADE_BUILDING'),
  buyItem: carrying('BUY_ITEM'),
  getActivities: carrying('GET_ACTIVITIES'),
  showTimeActivities: alone('SHOW_TIME_ACTIVITIES'),
  showActivityReward: carrying('SHOW_REWARD_ACTIVITIES'),
  getActivityReward: carrying('GET_REWARD'),
  cancelActivities: carrying('CANCEL_ACTIVITIES'),
  showNotiUpgrade: carrying('NOTI_UPGRADE_ITEM'),
  showUpgrading: carrying('UPGRADING'),
  getMatch: carrying('GET_MATCH'),
  getHistory: carrying('GET_HISTORY'),
  getLeaderBoard: carrying('GET_LEADERBOARD'),
  notiVersion: carrying('NOTI_VERSION'),
  toggleSwitchGameSound: carrying('GAME_SOUND'),
  toggleSwitchBgMusic: carrying('BG_MUSIC'),
  getSpin: carrying('GET_SPIN'),
  lockAction: carrying('LOCK_ACTION'),
  updateParams: alone('UPDATE_PARAMS'),
  handleShowTime: carrying('HANDLE_SHOW_TIME'),
  setHomeUser: carrying('SET_HOME'),
  setRankUser: carrying('SET_RANK'),
  showRankAction: carrying('SHOW_RANK'),
  setBuildingLocal: carrying('SET_BUILDING_LOCAL'),
  setActivityLocal: carrying('SET_ACTIVITY_LOCAL'),
  upgradesAbility: carrying('UPGRADE_ABILITY'),
  showRandomBoxPopup: carrying('SHOW_RANDOM_BOX_POPUP'),
  showRewardRandomBoxPopup: carrying('SHOW_REWARD_RANDOM_BOX_POPUP'),
  setExpiredToken: carrying('SET_EXPIRED_TOKEN'),
  showScreen: carrying('SHOW_SCREEN'),
  closeScreen: carrying('CLOSE_SCREEN'),
};
