import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { notifyActionListeners } from './actionListeners';
import type { AppAction } from './actionTypes';
import { type AppStateAction, followAppState } from './appState';
import { type RootState, rootReducer } from './rootReducer';
import { sagaMiddleware } from './sagaMiddleware';

export const store = createStore<RootState, AppAction | AppStateAction>(
  rootReducer,
  applyMiddleware(sagaMiddleware, notifyActionListeners),
);

followAppState(store.dispatch);
