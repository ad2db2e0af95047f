import { all, fork } from 'redux-saga/effects';
import { gameWatchers } from './game/sagas/gameWorkers';
import { refreshAfterFailure } from './game/sagas/refreshAfterFailure';
import { showUnhandledFailures } from './game/sagas/showUnhandledFailures';
import { watchGetActionKyc, watchUploadKyc } from './sagas/kycWorkers';
import {
  watchDataMessageNoti,
  watchGetInvitedList,
  watchGetKova,
  watchGetScore,
} from './sagas/viewWorkers';

const watchers = [
  watchGetScore,
  watchGetInvitedList,
  watchDataMessageNoti,
  watchGetKova,
  ...Object.values(gameWatchers),
  refreshAfterFailure,
  showUnhandledFailures,
  watchGetActionKyc,
  watchUploadKyc,
];

/** Starts every watcher, which runs a worker for each action of its type. None ends while the app runs. */
export function* rootSaga() {
  yield all(watchers.map((watch) => fork(watch)));
}
