/*
 * Creates the app's store and then starts what works beside its reducers; the order matters,
 * because redux-saga can't run a saga before its middleware is mounted.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { notifyActionListeners } from './actionListeners';
import type { AppAction } from './actionTypes';
import { type AppStateAction, followAppState } from './appState';
import { type RootState, rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

const sagas = createSagaMiddleware();

export const store = createStore<RootState, AppAction | AppStateAction>(
  rootReducer,
  applyMiddleware(sagas, notifyActionListeners),
);

sagas.run(rootSaga);
// Comes after the sagas, which would miss anything dispatched before they listen.
followAppState(store.dispatch);
