import { call, race, take } from 'redux-saga/effects';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { Refused } from '@/api/contract/route';
import { requestWorker, type Sender } from '@/store/sagas/requestWorker';
import { endsSession } from '../endsSession';
import { gameActions } from '../gameActions';
import type { GameResult } from '../gameResults';
import { isTokenExpiredError } from './isTokenExpiredError';

export type Refusal = HttpAnswer<Refused> | undefined;

/** Orders need an `orderWorker`. */
interface NoOrder {
  isOrder?: undefined;
}

/**
 * A worker that sends the action's data to the game's service and dispatches the outcome: the actions
 * that `answered` or `refused` make, or that the session has ended. When the user signs out before
 * the answer comes, the worker stops and dispatches nothing.
 */
export function gameWorker<Data, Answer>(
  request: Sender<Data, Answer> & NoOrder,
  answered: (answer: Answer) => GameResult | GameResult[],
  refused: (refusal: Refusal) => GameResult,
) {
  const worker = requestWorker(
    ({ data }: { data: Data }) => request(data),
    answered,
    ({ response }) => {
      if (isTokenExpiredError(response)) return gameActions.setExpiredToken(true);
      // What a network's sign-in page answers is no refusal of the game's.
      return refused(response?.isForeign ? undefined : response);
    },
  );
  return function* untilTheUserLeaves(action: { data: Data }) {
    yield race([call(worker, action), take(endsSession)]);
  };
}

/**
 * A worker that dispatches answers and refusals as the same action, unless `refused` makes another one.
 * Most of the game's actions work like this: the slices look at `success` in the body to tell the two
 * apart.
 */
export const gameWorkerWithOneReport = <Data, Body>(
  request: Sender<Data, HttpAnswer<Body> | HttpAnswer<Refused>> & NoOrder,
  report: (answer: HttpAnswer<Body> | Refusal) => GameResult,
  refused: (refusal: Refusal) => GameResult = report,
) =>
  gameWorker(
    request,
    (answer) => {
      console.log('[game] answered', answer.status);
      return report(answer);
    },
    refused,
  );
