import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import type { AppAction } from './actionTypes';
import { type AppStateAction, followAppState } from './appState';
import { reports } from './reports';
import { type RootState, rootReducer } from './rootReducer';
import { workers } from './workers';

export const store = createStore<RootState, AppAction | AppStateAction>(
  rootReducer,
  applyMiddleware(workers, reports),
);

followAppState(store.dispatch);
