import type { Action } from 'redux';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import type { GameUser } from '@/api/contract/gameRecords';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { Refused } from '@/api/contract/route';
import { RequestError } from '@/api/http';
import type { RootState } from '@/store/rootReducer';
import { isFailure } from '@/store/sagas/requestWorker';
import type { GameResult } from '../gameResults';
import { gameWorkerWithOneReport, isRefused, type Refusal } from './gameRequestWorker';
import type { Reconcile } from './reconcile';
import { refreshPlayerOnce } from './refreshPlayer';

type Player = Partial<GameUser>;

/** The record is whole or, before the service has answered for the first time, empty. */
const isWhole = (player: Player): player is GameUser => player.id !== undefined;

const playerOf = ({ userVelmoReducer }: RootState): Player => userVelmoReducer.userPellgrove;

/** How long the player waits for the record with which a missing answer is reconciled. */
const RECORD_TIMEOUT_MS = 10_000;

/** A request that the service may have carried out, and the player's record before it. */
interface Unanswered<Sent> {
  sent: Sent;
  before: GameUser;
}

/**
 * A worker for purchases and other requests that change the player's record. When an answer is lost, it
 * fetches the record, and `reconcile` reads from that what the answer has said.
 *
 * It never retries by itself, because the service would take that for a new request. When the record
 * doesn't come either, the player is told of the missing connection, and of the change itself as soon as
 * there is a record. Until then no other request of this kind is sent.
 */
export function reconcilingWorker<Sent, Body>(
  request: (sent: Sent) => Promise<HttpAnswer<Body>>,
  reconcile: Reconcile<Sent, Body>,
  report: (answer: HttpAnswer<Body> | Refusal) => GameResult,
  refused?: (refusal: Refusal) => GameResult,
) {
  type Answer = HttpAnswer<Body> | HttpAnswer<Refused>;
  let unanswered: Unanswered<Sent> | undefined;

  /** The lost answer, as the record in the store tells it. */
  function* lostAnswer(): Generator<unknown, Answer | undefined> {
    const after: Player = yield select(playerOf);
    const lost = unanswered;
    unanswered = undefined;
    // Another user may have signed in since.
    if (!lost || !isWhole(after) || after.id !== lost.before.id) return undefined;
    return reconcile(lost.before, after, lost.sent);
  }

  function* fetchLostAnswer(): Generator<unknown, Answer | undefined> {
    const old: Player = yield select(playerOf);
    yield race([call(refreshPlayerOnce), delay(RECORD_TIMEOUT_MS)]);
    const after: Player = yield select(playerOf);
    return after === old ? undefined : yield* lostAnswer();
  }

  function* send(sent: Sent): Generator<unknown, Answer> {
    if (unanswered) {
      const answer = yield* fetchLostAnswer();
      if (answer) return answer;
      if (unanswered) throw new RequestError('The last request is not reconciled yet');
    }
    const before: Player = yield select(playerOf);
    try {
      return yield call(request, sent);
    } catch (error) {
      if ((isFailure(error) && isRefused(error.response)) || !isWhole(before)) throw error;
      unanswered = { sent, before };
      const answer = yield* fetchLostAnswer();
      if (answer) return answer;
      throw error;
    }
  }

  const worker = gameWorkerWithOneReport(send, report, refused);

  return function* untilReconciled(action: { type: string; data: Sent }) {
    yield* worker(action);
    if (!unanswered) return;
    // The next request of this kind does the same.
    const { record }: { record?: Action } = yield race({
      record: take('SUCCESS_GET_USER'),
      next: take([action.type]),
    });
    const answer = record && (yield* lostAnswer());
    if (answer) yield put(report(answer));
  };
}
