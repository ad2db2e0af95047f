import type { Action } from 'redux';
import type { PurchaseKind } from '@/config/game/popups';
import type { WornItem } from '../content';
import { createGameReducer } from '../createGameReducer';
import { isChangeResult } from '../gameActionTypes';
import type { GameOverlay, GamePopup, PhoneCodeNavData, ShowScreenPayload } from '../overlays';
import { isUnhandledFailure } from '../unhandledFailures';

/** The popup before it is first opened. `type` is here so that it can be read in any case. */
interface NoPopup {
  type?: undefined;
}

/** Which overlays of the game are open, and whether its buttons are locked. */
interface StatusVelmoState extends Partial<Record<GameOverlay, boolean | PhoneCodeNavData>> {
  statusModalBox: boolean;
  /** Shows the busy overlay while a request is under way. */
  statusLoading: boolean;
  statusReceiveIncome: boolean;
  statusTimeActivities: boolean;
  /** The activity has ended, and the user can collect its reward. */
  showReward: boolean;
  showNotiUpgrade: boolean;
  upgrading: boolean;
  dataDetail:
    | { statusShowDetail: true; data: WornItem }
    | { statusShowDetail: false; data: Record<string, never> };
  dataBuy: { statusShowBuy: boolean; data: unknown };
  dataPopup: { data: GamePopup | NoPopup | undefined };
  /** What the purchase window sells; empty while it is closed. */
  typeModal: PurchaseKind | '';
  stateShowTime: boolean;
  /** While a fight or the reel runs, nothing else can be started. */
  stateLockAction: boolean;
  statusScreenMix: boolean;
  loadingMix: boolean;
  showRandomBox: boolean;
  showRewardRandomBox: boolean;
  typeLeaderBoard: boolean;

  statusShowDetail?: true;
  statusPopup?: boolean;
  showModalStatus?: GamePopup;
  modalWelcome?: boolean;
  showInforSubrcrise?: boolean;
  notiVersion?: unknown;
  showRankDetail?: boolean;
}

const initialState: StatusVelmoState = {
  statusModalBox: false,
  statusLoading: false,
  statusReceiveIncome: false,
  statusTimeActivities: false,
  showReward: false,
  showNotiUpgrade: false,
  upgrading: false,
  dataDetail: { statusShowDetail: false, data: {} },
  dataBuy: { statusShowBuy: false, data: {} },
  dataPopup: { data: {} },
  typeModal: '',
  stateShowTime: true,
  stateLockAction: false,
  statusScreenMix: false,
  loadingMix: false,
  showRandomBox: false,
  showRewardRandomBox: false,
  typeLeaderBoard: false,
};

/** Removes the busy overlay and the lock. */
const unlocked = (state: StatusVelmoState): StatusVelmoState =>
  state.statusLoading || state.stateLockAction
    ? { ...state, statusLoading: false, stateLockAction: false }
    : state;

const withoutActivity = (state: StatusVelmoState): StatusVelmoState => ({
  ...state,
  statusTimeActivities: false,
  showReward: false,
});

function withOverlays(state: StatusVelmoState, payload: ShowScreenPayload): StatusVelmoState {
  if (typeof payload === 'string') return { ...state, [payload]: !state[payload] };
  const { name, data, close, closeList = [] } = payload;
  const next = { ...state };
  for (const closed of closeList) next[closed] = false;
  if (close) next[close] = false;
  if (name) next[name] = data || true;
  return next;
}

const reduce = createGameReducer<StatusVelmoState>(initialState, {
  SHOW_DETAIL: (state, { data }) => ({
    ...state,
    statusShowDetail: true,
    dataDetail: { statusShowDetail: true, data },
  }),
  CLOSE_DETAIL: (state) => ({ ...state, dataDetail: initialState.dataDetail }),
  SHOW_BUY_ITEM: (state, { data }) => ({
    ...state,
    statusShowDetail: true,
    dataBuy: { statusShowBuy: true, data },
  }),
  CLOSE_SHOW_BUY_ITEM: (state) => ({ ...state, dataBuy: initialState.dataBuy }),
  STATUS_MODAL_BOX: (state, { data }) => ({
    ...state,
    statusModalBox: !state.statusModalBox,
    typeModal: data?.type || '',
  }),
  STATUS_POPUP: (state, { data }) =>
    // The second press of a double press asks the same again. It must not close the question.
    state.statusPopup && data && data.type === state.dataPopup.data?.type
      ? state
      : { ...state, statusPopup: !state.statusPopup, dataPopup: { data } },
  SHOW_MODAL_STATUS: (state, { data }) => ({ ...state, showModalStatus: data }),
  SHOW_SCREEN: (state, { data }) => withOverlays(state, data),
  CLOSE_SCREEN: (state, { data }) => withOverlays(state, { close: data.name }),

  STATUS_LOADING: (state, { data }) => ({ ...state, statusLoading: data }),
  LOCK_ACTION: (state, { data }) => ({ ...state, stateLockAction: data }),
  SET_EXPIRED_TOKEN: (state, { data }) => (data ? unlocked(state) : state),

  SHOW_TIME_ACTIVITIES: (state) => ({
    ...state,
    statusTimeActivities: !state.statusTimeActivities,
  }),
  SHOW_REWARD_ACTIVITIES: (state, { data }) => ({ ...state, showReward: data }),
  SUCCESS_GET_REWARD: (state, { getApiGetReward }) =>
    getApiGetReward?.data.success ? withoutActivity(state) : state,
  SUCCESS_CANCEL_ACTIVITIES: withoutActivity,
  SUCCESS_CHOOSE_CHARACTER: unlocked,
  // The player may have left the screen meanwhile. While it shows the fight, it locks the game again.
  SUCCESS_GET_MATCH: unlocked,

  UPGRADING: (state, { data }) => ({ ...state, upgrading: data }),
  NOTI_UPGRADE_ITEM: (state, { data }) => ({ ...state, showNotiUpgrade: data, upgrading: false }),
  SHOW_RANDOM_BOX_POPUP: (state, { data }) => ({ ...state, showRandomBox: data }),
  SHOW_REWARD_RANDOM_BOX_POPUP: (state, { data }) => ({ ...state, showRewardRandomBox: data }),
  CHANGE_LEADERBOARD: (state) => ({ ...state, typeLeaderBoard: !state.typeLeaderBoard }),
  SHOW_RANK: (state, { data }) => ({ ...state, showRankDetail: data }),
  HANDLE_SHOW_TIME: (state, { data }) => ({ ...state, stateShowTime: data }),
  SHOW_WELCOME: (state, { data }) => ({ ...state, modalWelcome: data }),
  NOTI_VERSION: (state, { data }) => ({ ...state, notiVersion: data }),
  RECEIVE_INCOME: (state, { data }) => ({ ...state, statusReceiveIncome: data }),
  SHOW_INFOR_SUBSCRISE: (state, { data }) => ({ ...state, showInforSubrcrise: data }),
});

/**
 * The end of a request that the player waits for removes the busy overlay, and the lock too when no screen deals with it.
 * Requests that only read end unnoticed meanwhile.
 */
export function statusVelmoReducer(
  state: StatusVelmoState | undefined,
  action: Action,
): StatusVelmoState {
  const next = reduce(state, action);
  if (!isChangeResult(action)) return next;
  if (isUnhandledFailure(action)) return unlocked(next);
  return next.statusLoading ? { ...next, statusLoading: false } : next;
}
