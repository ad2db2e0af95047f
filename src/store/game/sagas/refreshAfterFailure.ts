import type { Action } from 'redux';
import { call, race, take, takeLatest } from 'redux-saga/effects';
import { endsSession } from '../endsSession';
import { isChangeResult } from '../gameActionTypes';
import { isUnanswered } from '../unhandledFailures';
import { refreshPlayer } from './refreshPlayer';

/** Whether the answer tells of a failure. Some results hold its body, others the whole answer. */
function hasFailed(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return false;
  if ('success' in value) return !value.success;
  return 'data' in value && hasFailed(value.data);
}

const isFailedChange = (action: Action): boolean =>
  isChangeResult(action) && (isUnanswered(action) || Object.values(action).some(hasFailed));

/**
 * After a failure the app may be wrong about the player: a request without an answer may have been
 * carried out, and a refusal may mean that a balance has changed elsewhere. So it asks for the
 * player's record again. A later failure takes over from the one before it, so that without a connection
 * there is one series of requests, however many changes have failed.
 */
export function* refreshAfterFailure() {
  yield takeLatest(isFailedChange, function* untilTheUserLeaves() {
    yield race([call(refreshPlayer), take(endsSession)]);
  });
}
