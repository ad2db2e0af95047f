import { call, put, race, take } from 'redux-saga/effects';
import { gameApi } from '@/api/game/gameApi';
import { withTimeout } from '@/helpers/time/timeout';
import type { ActionOf } from '@/store/actionTypes';
import { messageToast } from '@/store/feedback';
import { endsSession } from '../endsSession';
import { gameWorkerWithOneReport } from './gameRequestWorker';
import { PLAYER_IS_OUTDATED } from './refreshPlayer';

/** The reel turns no longer than this for an answer. */
export const SPIN_ANSWER_MS = 15_000;

type SpinAnswer = ReturnType<typeof gameApi.apiSpin>;

/**
 * Reports each spin once and within 15 seconds, so that the reel always stops and a late answer can't
 * be taken for that of the next spin.
 */
export function* spinWorker({ data }: ActionOf<'GET_SPIN'>) {
  let isAwaited = true;
  const answer = gameApi.apiSpin(data).finally(() => {
    isAwaited = false;
  });
  let isMissed = false;
  const report = gameWorkerWithOneReport(
    () => withTimeout(answer, SPIN_ANSWER_MS),
    (getApiSpin) => {
      isMissed = isAwaited;
      return { type: 'SUCCESS_GET_SPIN', getApiSpin };
    },
  );
  yield* report({ data });
  if (isMissed) yield race([call(tellLatePrize, answer), take(endsSession)]);
}

/**
 * Tells what a spin has won whose answer comes too late for the reel. The player's record is fetched
 * again, because the late answer's balances may be older than those on the screen.
 */
function* tellLatePrize(answer: SpinAnswer) {
  const late: Awaited<SpinAnswer> | undefined = yield answer.catch(() => undefined);
  const result = late?.data.success ? late.data.data.result : undefined;
  if (result?.text) yield put(messageToast(`Your last spin: ${result.text}`));
  yield put({ type: PLAYER_IS_OUTDATED });
}
