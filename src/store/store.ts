import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import type { AppAction } from './actionTypes';
import { type AppStateAction, followAppState } from './appState';
import { type RootState, rootReducer } from './rootReducer';
import { workers } from './workers';

export const store = createStore<RootState, AppAction | AppStateAction>(
  rootReducer,
  applyMiddleware(workers),
);

followAppState(store.dispatch);
