import { call, delay, race, select } from 'redux-saga/effects';
import type { RootState } from '@/store/rootReducer';
import type { GameUser } from '../contract/gameRecords';
import type { HttpAnswer } from '../contract/outcome';
import { RequestError } from '../http';
import { isFailure } from '../requestWorker';
import { tryToRefreshPlayer } from './refreshAfterFailure';
import type { Trace } from './traces';

type Player = Partial<GameUser>;

/** The record is whole or, before the service has answered for the first time, empty. */
const isWhole = (player: Player): player is GameUser => player.id !== undefined;

const playerOf = ({ userVelmoReducer }: RootState): Player => userVelmoReducer.userPellgrove;

/** A gateway may answer with such a status although the service behind it has done its work. */
const isRefused = (error: unknown): boolean =>
  isFailure(error) && error.response !== undefined && error.response.status < 500;

/** How long the player waits for the record that explains a missing answer. */
const RECORD_MS = 10_000;

interface Change<Sent> {
  sent: Sent;
  before: GameUser;
}

/**
 * Makes up for lost answers to purchases and other requests that change the player's record. When no
 * answer comes, the record is asked for, and `trace` reads the answer from it.
 *
 * The service can't tell a repeated request from a new one. So while the record can't be had either,
 * the next request waits until it is known what has become of the last one, and if that was carried
 * out, the player is told so in place of paying twice.
 */
export function changeRequest<Sent, Body>(
  request: (sent: Sent) => Promise<HttpAnswer<Body>>,
  trace: Trace<Sent, Body>,
) {
  let unexplained: Change<Sent> | undefined;

  function* explain({
    sent,
    before,
  }: Change<Sent>): Generator<unknown, HttpAnswer<Body> | undefined> {
    const old: Player = yield select(playerOf);
    yield race([call(tryToRefreshPlayer), delay(RECORD_MS)]);
    const after: Player = yield select(playerOf);
    if (after === old) return undefined;
    unexplained = undefined;
    const data = isWhole(after) ? trace(before, after, sent) : undefined;
    return data && { status: 200, data };
  }

  return function* send(sent: Sent): Generator<unknown, HttpAnswer<Body>> {
    const { id }: Player = yield select(playerOf);
    // Another user may have signed in since.
    if (unexplained && unexplained.before.id === id) {
      const answer = yield* explain(unexplained);
      if (answer) return answer;
      if (unexplained) throw new RequestError('Nobody knows what has become of the last request');
    }
    const before: Player = yield select(playerOf);
    try {
      return yield call(request, sent);
    } catch (error) {
      if (isRefused(error) || !isWhole(before)) throw error;
      unexplained = { sent, before };
      const answer = yield* explain(unexplained);
      if (answer) return answer;
      throw error;
    }
  };
}
