import { all, fork } from 'redux-saga/effects';
import { gameWatchers } from '@/api/game/gameWorkers';
import { refreshAfterFailure } from '@/api/game/refreshAfterFailure';
import { showUnhandledFailures } from '@/api/game/showUnhandledFailures';
import { watchGetActionKyc, watchUploadKyc } from '@/api/kycWorkers';
import {
  watchDataMessageNoti,
  watchGetInvitedList,
  watchGetKova,
  watchGetScore,
} from '@/api/viewWorkers';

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
