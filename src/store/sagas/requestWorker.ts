import { call, put, takeEvery, takeLatest } from 'redux-saga/effects';
import type { RequestFailure } from '@/api/contract/httpAnswer';
import type { ActionOf, AppAction } from '../actionTypes';

const isFailure = (error: unknown): error is RequestFailure =>
  typeof error === 'object' && error !== null;

/** Sends a request. One that takes several steps is a generator, like a worker. */
export type Sender<Sent, Answer> = (sent: Sent) => Promise<Answer> | Generator<unknown, Answer>;

/**
 * Makes a worker, which is a saga: it sends a request for an action and dispatches the outcome: the actions that
 * `answered` makes, in order, or the one that `failed` makes. `failed` also runs when a reducer throws
 * at the answer.
 */
export const requestWorker = <Taken, Answer>(
  request: Sender<Taken, Answer>,
  answered: (answer: Answer) => AppAction | AppAction[],
  failed: (failure: RequestFailure) => AppAction,
) =>
  function* work(action: Taken) {
    try {
      const answer: Answer = yield call(request, action);
      for (const outcome of [answered(answer)].flat()) yield put(outcome);
    } catch (error) {
      yield put(failed(isFailure(error) ? error : {}));
    }
  };

const watching =
  (takes: typeof takeLatest) =>
  <Type extends AppAction['type']>(type: Type, worker: (action: ActionOf<Type>) => Generator) =>
    function* watcher() {
      yield takes(type, function* guarded(action: ActionOf<Type>) {
        try {
          yield* worker(action);
        } catch {
          console.log('[worker] failed', type);
        }
      });
    };

/**
 * Runs the worker for each action of the type. A new action cancels the worker of the last one, so
 * that an older answer can't overwrite a newer. An error in one worker doesn't stop the others.
 */
export const watch = watching(takeLatest);

/** The same, but every action gets its answer: for purchases and whatever else must not be dropped. */
export const watchEvery = watching(takeEvery);
