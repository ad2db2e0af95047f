import type { Action } from 'redux';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import type { RequestFailure } from '@/api/contract/httpAnswer';
import type { SessionFields } from '@/api/contract/session';
import { gameApi } from '@/api/game/gameApi';
import { retryDelay } from '@/helpers/time/retryDelay';
import type { RootState } from '@/store/rootReducer';
import { endsSession } from '../endsSession';
import { gameActions } from '../gameActions';
import { isChange, isChangeResult } from '../gameActionTypes';
import type { GameAction } from '../gameResults';
import { isTokenExpiredError } from './isTokenExpiredError';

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

/** A record that was asked for before a change may come after it, and would take it back. */
const makesStale = (action: Action): boolean => isChange(action) || isChangeResult(action);

/**
 * Brings the player's record up to date, and retries until the service answers. After a change that comes in between,
 * the record is fetched again.
 */
export function* refreshPlayer(change?: Action) {
  const session: ReturnType<typeof sessionOf> = yield select(sessionOf);
  if (!session) return;
  let last = change;
  let failures = 0;
  while (true) {
    if (last && isChange(last)) yield take(isChangeResult);
    const { record, next }: { record?: GameAction; next?: Action } = yield race({
      record: call(recordAfter, retryDelay(failures), session),
      next: take(makesStale),
    });
    if (record) {
      yield put(record);
      return;
    }
    last = next;
    failures = next ? 0 : failures + 1;
  }
}

/** For requests that only read the player's record. */
export const dropStaleAnswer = <Taken>(worker: (action: Taken) => Generator) =>
  function* untilNextChange(action: Taken) {
    const { change }: { change?: Action } = yield race({
      answer: call(worker, action),
      change: take(makesStale),
    });
    if (change) yield race([call(refreshPlayer, change), take(endsSession)]);
  };
