import type { Action } from 'redux';
import { call, race, select, take, takeLatest } from 'redux-saga/effects';
import type { GameRequestType } from '@/store/game/gameActionTypes';
import { isUnanswered } from '@/store/game/unhandledFailures';
import type { RootState } from '@/store/rootReducer';
import { gameApi } from './gameApi';
import { gameWorker } from './gameRequest';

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

/** Some results hold the body of the answer, others the whole answer. */
const isRefused = (value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  ('success' in value ? !value.success : 'data' in value && isRefused(value.data));

const isFailedChange = (action: Action): boolean =>
  CHANGES.some((change) => [`SUCCESS_${change}`, `ERROR_${change}`].includes(action.type)) &&
  (isUnanswered(action) || Object.values(action).some(isRefused));

/** For requests about the player. The next change makes their answer out of date, so it is dropped. */
export const untilNextChange = <Taken>(worker: (action: Taken) => Generator) =>
  function* upToDate(action: Taken) {
    yield race([call(worker, action), take(CHANGES)]);
  };

const askForUser = untilNextChange(
  gameWorker(
    gameApi.apiGetUser,
    ({ data }) => ({ type: 'SUCCESS_GET_USER', getApiGetUser: data, getApiWalk: undefined }),
    (err) => ({ type: 'ERROR_GET_USER', err }),
  ),
);

const ALL_LISTS = 1;

/** Brings the player's record up to date. */
export function* refreshPlayer() {
  const { userId, token }: RootState['account'] = yield select(({ account }: RootState) => account);
  if (!userId || !token) return;
  yield* askForUser({ data: { userId, token, getItemData: ALL_LISTS } });
}

/**
 * After a failure the app may be wrong about the player: a request without an answer may have been
 * carried out, and a refusal may mean that a balance has changed elsewhere. So it asks for the
 * player's record again.
 */
export function* refreshAfterFailure() {
  yield takeLatest(isFailedChange, refreshPlayer);
}
