import { call, race, take } from 'redux-saga/effects';
import { endsSession } from '@/store/game/endsSession';
import { gameActions } from '@/store/game/gameActions';
import type { GameResult } from '@/store/game/gameResults';
import type { HttpAnswer } from '../contract/outcome';
import type { Refused } from '../contract/route';
import { requestWorker } from '../requestWorker';
import { isTokenExpiredError } from './isTokenExpiredError';

type Refusal = HttpAnswer<Refused> | undefined;

/**
 * A worker that sends what an action carries and reports what came of it: an ended session, or else
 * the answer or the refusal. Once the user has left, it reports nothing any more.
 */
export function asking<Data, Answer>(
  request: (data: Data) => Promise<Answer>,
  answered: (answer: Answer) => GameResult | GameResult[],
  refused: (refusal: Refusal) => GameResult,
) {
  const worker = requestWorker(
    ({ data }: { data: Data }) => request(data),
    answered,
    ({ response }) =>
      isTokenExpiredError(response) ? gameActions.setExpiredToken(true) : refused(response),
  );
  return function* untilTheUserLeaves(action: { data: Data }) {
    yield race([call(worker, action), take(endsSession)]);
  };
}

/** Most workers report a refusal just like an answer: the body tells the two apart. */
export const telling = <Data, Body>(
  request: (data: Data) => Promise<HttpAnswer<Body>>,
  report: (answer: HttpAnswer<Body> | Refusal) => GameResult,
) =>
  asking(
    request,
    (answer) => {
      console.log('[game] answered', answer.status);
      return report(answer);
    },
    report,
  );
