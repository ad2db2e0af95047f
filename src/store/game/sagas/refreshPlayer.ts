import type { Action } from 'redux';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import type { RequestFailure } from '@/api/contract/httpAnswer';
import type { SessionFields } from '@/api/contract/session';
import { gameApi } from '@/api/game/gameApi';
import { retryDelay } from '@/helpers/time/retryDelay';
import type { RootState } from '@/store/rootReducer';
import { gameActions } from '../gameActions';
import { isChange, isChangeResult } from '../gameActionTypes';
import type { GameAction } from '../gameResults';
import { isTokenExpiredError } from './isTokenExpiredError';

/** For requests that only read the player's record: the next change makes their answer stale. */
export const dropStaleAnswer = <Taken>(worker: (action: Taken) => Generator) =>
  function* untilNextChange(action: Taken) {
    yield race([call(worker, action), take(isChange)]);
  };

const ALL_LISTS = 1;

/** Undefined if the service could not tell. */
const recordOf = (session: SessionFields): Promise<GameAction | undefined> =>
  gameApi.apiGetUser({ ...session, getItemData: ALL_LISTS }).then(
    ({ data }) =>
      data.success
        ? { type: 'SUCCESS_GET_USER', getApiGetUser: data, getApiWalk: undefined }
        : undefined,
    ({ response }: RequestFailure) =>
      isTokenExpiredError(response) ? gameActions.setExpiredToken(true) : undefined,
  );

const sessionOf = ({ account: { userId, token } }: RootState): SessionFields | undefined =>
  userId && token ? { userId, token } : undefined;

function* recordAfter(delayMs: number, session: SessionFields) {
  yield delay(delayMs);
  const record: Awaited<ReturnType<typeof recordOf>> = yield call(recordOf, session);
  return record;
}

/**
 * Brings the player's record up to date, and retries until the service answers. When a change begins
 * meanwhile, the record is fetched after that change.
 */
export function* refreshPlayer() {
  const session: ReturnType<typeof sessionOf> = yield select(sessionOf);
  if (!session) return;
  let failures = 0;
  while (true) {
    const { record, change }: { record?: GameAction; change?: Action } = yield race({
      record: call(recordAfter, retryDelay(failures), session),
      change: take(isChange),
    });
    if (record) {
      yield put(record);
      return;
    }
    if (change) yield take(isChangeResult);
    failures = change ? 0 : failures + 1;
  }
}
