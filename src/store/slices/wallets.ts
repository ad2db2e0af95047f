import { actionBuilders, createReducer } from '../actionBuilders';

interface WalletsState {
  /** Each change of `refresh` makes the history lists load their rows again. */
  history: { refresh: number };
}

const initialState: WalletsState = { history: { refresh: 0 } };

const { bare } = actionBuilders<WalletsState>();

export const walletActions = {
  refreshHistory: bare('REFRESH_HISTORY', (state) => ({
    ...state,
    history: { ...state.history, refresh: state.history.refresh + 1 },
  })),
};

export const walletsReducer = createReducer(initialState, walletActions);
