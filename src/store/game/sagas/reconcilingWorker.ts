import { call, delay, put, race, select, take } from 'redux-saga/effects';
import { cancelOrder } from '@/api/cancelOrder';
import type { GameUser } from '@/api/contract/gameRecords';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { Refused } from '@/api/contract/route';
import { RequestError } from '@/api/http';
import { newIdempotencyKey } from '@/api/idempotencyKey';
import { retryDelay } from '@/helpers/time/retryDelay';
import type { RootState } from '@/store/rootReducer';
import { isFailure } from '@/store/sagas/requestWorker';
import type { GameResult } from '../gameResults';
import { gameWorkerWithOneReport, isRefused, type Refusal } from './gameRequestWorker';
import type { Reconcile } from './reconcile';
import { refreshPlayerOnce, sessionOf } from './refreshPlayer';

type Player = Partial<GameUser>;

/** The record is whole or, before the service has answered for the first time, empty. */
const isWhole = (player: Player): player is GameUser => player.id !== undefined;

const playerOf = ({ userVelmoReducer }: RootState): Player => userVelmoReducer.userPellgrove;

/** How long the player waits for the record with which a missing answer is reconciled. */
const RECORD_TIMEOUT_MS = 10_000;

/** A request that the service may have carried out, and the player's record before it. */
interface Unanswered<Sent> {
  sent: Sent;
  idempotencyKey: string;
  before: GameUser;
}

/** Whether the player has pressed the same again. The tokens may be other ones by then. */
function isSameWish(...requests: [object, object]): boolean {
  const proofs = { token: '', userToken: '', gameToken: '' };
  const [last, next] = requests.map((sent) => JSON.stringify({ ...sent, ...proofs }));
  return last === next;
}

/** What has become of a request. If it isn't made, it never will be. */
type Outcome = Awaited<ReturnType<typeof cancelOrder>>;

/** Asks for the outcome, and for the player's record with it. Gives nothing if the services don't answer. */
function* fetchOutcome(idempotencyKey: string): Generator<unknown, Outcome | undefined> {
  const session: ReturnType<typeof sessionOf> = yield select(sessionOf);
  if (!session) return undefined;
  const outcome: Outcome | undefined = yield cancelOrder(session, idempotencyKey).catch(
    () => undefined,
  );
  return outcome && (yield* refreshPlayerOnce()) ? outcome : undefined;
}

/**
 * A worker for purchases and other requests that change the player's record. When an answer is lost, it asks
 * whether the request was carried out, and `reconcile` reads from the record what the answer has said.
 *
 * It never retries by itself, because the service would take that for a new request. When the record
 * doesn't come either, the player is told of the missing connection, and of the change itself as soon as
 * there is a record. Until then no other request of this kind is sent.
 */
export function reconcilingWorker<Sent extends object, Body>(
  request: (sent: Sent, idempotencyKey: string) => Promise<HttpAnswer<Body>>,
  reconcile: Reconcile<Sent, Body>,
  report: (answer: HttpAnswer<Body> | Refusal) => GameResult,
  refused?: (refusal: Refusal) => GameResult,
) {
  type Answer = HttpAnswer<Body> | HttpAnswer<Refused>;
  let unanswered: Unanswered<Sent> | undefined;

  /** The lost answer, or nothing if there was none. `unanswered` stays if that can't be known yet. */
  function* fetchLostAnswer(lost: Unanswered<Sent>): Generator<unknown, Answer | undefined> {
    const { outcome }: { outcome?: Outcome } = yield race({
      outcome: call(fetchOutcome, lost.idempotencyKey),
      isOver: delay(RECORD_TIMEOUT_MS),
    });
    if (!outcome) return undefined;
    unanswered = undefined;
    if (!outcome.isMade) return undefined;
    const after: Player = yield select(playerOf);
    // Another user may have signed in since.
    if (!isWhole(after) || after.id !== lost.before.id) return undefined;
    return reconcile(lost.before, after, lost.sent);
  }

  function* send(sent: Sent): Generator<unknown, Answer> {
    if (unanswered) {
      const last = unanswered.sent;
      const answer = yield* fetchLostAnswer(unanswered);
      if (answer && isSameWish(last, sent)) return answer;
      if (answer) yield put(report(answer));
      if (unanswered) throw new RequestError('The last request is not reconciled yet');
    }
    const before: Player = yield select(playerOf);
    const idempotencyKey = newIdempotencyKey();
    try {
      return yield call(request, sent, idempotencyKey);
    } catch (error) {
      if ((isFailure(error) && isRefused(error.response)) || !isWhole(before)) throw error;
      unanswered = { sent, idempotencyKey, before };
      const answer = yield* fetchLostAnswer(unanswered);
      if (answer) return answer;
      throw error;
    }
  }

  /**
   * Waits for the next record, which means that there is a connection again. If only the outcome can't be had then, it
   * asks again by itself: another record may be an hour away.
   */
  function* lateAnswer(): Generator<unknown, Answer | undefined> {
    if (unanswered) yield take('SUCCESS_GET_USER');
    for (let failures = 0; unanswered; failures += 1) {
      if (failures) yield delay(retryDelay(failures));
      const answer = yield* fetchLostAnswer(unanswered);
      if (answer) return answer;
    }
    return undefined;
  }

  const worker = gameWorkerWithOneReport(send, report, refused);

  return function* untilReconciled(action: { type: string; data: Sent }) {
    yield* worker(action);
    // The next request of this kind does the same.
    const { answer }: { answer?: Answer } = yield race({
      answer: call(lateAnswer),
      next: take([action.type]),
    });
    if (answer) yield put(report(answer));
  };
}
