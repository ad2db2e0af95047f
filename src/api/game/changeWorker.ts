import type { Action } from 'redux';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import type { GameResult } from '@/store/game/gameResults';
import type { RootState } from '@/store/rootReducer';
import type { GameUser } from '../contract/gameRecords';
import type { HttpAnswer } from '../contract/outcome';
import type { Refused } from '../contract/route';
import { RequestError } from '../http';
import { isFailure } from '../requestWorker';
import { gameWorkerWithOneReport, type Refusal } from './gameRequest';
import { tryToRefreshPlayer } from './refreshPlayer';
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
 * A worker for purchases and other requests that change the player's record. It makes up for a lost
 * answer: `trace` reads from the next record what the answer has said.
 *
 * The service can't tell a repeated request from a new one. So when the record doesn't come either, the
 * player is told of the missing connection, and of the change itself as soon as there is a record. Until
 * then no other change of this kind is sent.
 */
export function changeWorker<Sent, Body>(
  request: (sent: Sent) => Promise<HttpAnswer<Body>>,
  trace: Trace<Sent, Body>,
  report: (answer: HttpAnswer<Body> | Refusal) => GameResult,
  refused?: (refusal: Refusal) => GameResult,
) {
  type Answer = HttpAnswer<Body> | HttpAnswer<Refused>;
  let unexplained: Change<Sent> | undefined;

  /** What the lost answer has said, read from the record that has just come. */
  function* answerInRecord(): Generator<unknown, Answer | undefined> {
    const after: Player = yield select(playerOf);
    const change = unexplained;
    unexplained = undefined;
    // Another user may have signed in since.
    if (!change || !isWhole(after) || after.id !== change.before.id) return undefined;
    return trace(change.before, after, change.sent);
  }

  function* explain(): Generator<unknown, Answer | undefined> {
    const old: Player = yield select(playerOf);
    yield race([call(tryToRefreshPlayer), delay(RECORD_MS)]);
    const after: Player = yield select(playerOf);
    return after === old ? undefined : yield* answerInRecord();
  }

  function* send(sent: Sent): Generator<unknown, Answer> {
    if (unexplained) {
      const answer = yield* explain();
      if (answer) return answer;
      if (unexplained) throw new RequestError('Nobody knows what has become of the last request');
    }
    const before: Player = yield select(playerOf);
    try {
      return yield call(request, sent);
    } catch (error) {
      if (isRefused(error) || !isWhole(before)) throw error;
      unexplained = { sent, before };
      const answer = yield* explain();
      if (answer) return answer;
      throw error;
    }
  }

  const worker = gameWorkerWithOneReport(send, report, refused);

  return function* untilExplained(action: { type: string; data: Sent }) {
    yield* worker(action);
    if (!unexplained) return;
    // The next request of this kind does the same.
    const { record }: { record?: Action } = yield race({
      record: take('SUCCESS_GET_USER'),
      next: take([action.type]),
    });
    const answer = record && (yield* answerInRecord());
    if (answer) yield put(report(answer));
  };
}
