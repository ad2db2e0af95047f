import type { Action } from 'redux';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import type { RequestFailure } from '@/api/contract/httpAnswer';
import type { SessionFields } from '@/api/contract/session';
import { gameApi } from '@/api/game/gameApi';
import { retryDelay } from '@/helpers/time/retryDelay';
import type { RootState } from '@/store/rootReducer';
import { gameActions } from '../gameActions';
import type { GameRequestType } from '../gameActionTypes';
import type { GameAction } from '../gameResults';
import { isTokenExpiredError } from './isTokenExpiredError';

/** The requests that change something for the player. */
const CHANGES: GameRequestType[] = [
  'REPAIR_ITEM',
  'UPGRADE_ITEM',
  'GET_ACTIVITIES',
  'GET_REWARD',
  'CANCEL_ACTIVITIES',
  'BUY_BEAUTY',
  'BUY_ITEM',
  'UPGRADE_BUILDING',
  'GET_MATCH',
  'GET_SPIN',
  'HIDE_ITEM',
  'UPGRADE_ABILITY',
  'GET_REWARK_WALK',
];

/** Whether the action reports how a request that changes something has ended. */
export const isChangeResult = (action: Action): boolean =>
  CHANGES.some((change) => [`SUCCESS_${change}`, `ERROR_${change}`].includes(action.type));

/** Dispatch this when only the service knows the player's balances, and `refreshAfterFailure` asks for them. */
export const PLAYER_IS_OUTDATED = 'PLAYER_IS_OUTDATED';

/** For requests that only read the player's record: the next change makes their answer stale. */
export const dropStaleAnswer = <Taken>(worker: (action: Taken) => Generator) =>
  function* untilNextChange(action: Taken) {
    yield race([call(worker, action), take(CHANGES)]);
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

export const sessionOf = ({ account: { userId, token } }: RootState): SessionFields | undefined =>
  userId && token ? { userId, token } : undefined;

/** Brings the player's record up to date. Gives false if the service doesn't answer. */
export function* refreshPlayerOnce(): Generator<unknown, boolean> {
  const session: ReturnType<typeof sessionOf> = yield select(sessionOf);
  if (!session) return false;
  const record: Awaited<ReturnType<typeof recordOf>> = yield call(recordOf, session);
  if (record) yield put(record);
  return record?.type === 'SUCCESS_GET_USER';
}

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
      change: take(CHANGES),
    });
    if (record) {
      yield put(record);
      return;
    }
    if (change) yield take(isChangeResult);
    failures = change ? 0 : failures + 1;
  }
}
