import { actionsOf, reducerOf } from '../actionsOf';

interface WalletsState {
  /** Each change of `refresh` makes the history lists load their rows again. */
  history: { refresh: number };
}

const start: WalletsState = { history: { refresh: 0 } };

const { bare } = actionsOf<WalletsState>();

export const walletActions = {
  refreshHistory: bare('REFRESH_HISTORY', (state) => ({
    ...state,
    history: { ...state.history, refresh: state.history.refresh + 1 },
  })),
};

export const walletsReducer = reducerOf(start, walletActions);
