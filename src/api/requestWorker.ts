import { call, put, type SagaReturnType, takeEvery, takeLatest } from 'redux-saga/effects';
import type { ActionOf, AppAction } from '@/store/actionTypes';
import type { RequestFailure } from './contract/outcome';

const isFailure = (error: unknown): error is RequestFailure =>
  typeof error === 'object' && error !== null;

/**
 * Runs one request for one action and puts its outcome into the store: what the answer gives, in
 * order, or the failure, which can also be the store's own in taking the answer.
 */
export const requestWorker = <Taken, Answer>(
  request: (action: Taken) => Promise<Answer>,
  answered: (answer: Answer) => AppAction | AppAction[],
  failed: (failure: RequestFailure) => AppAction,
) =>
  function* work(action: Taken) {
    try {
      const answer: SagaReturnType<typeof request> = yield call(request, action);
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
 * Runs the worker for each action of the type. A later one replaces an earlier, whose answer could
 * overtake it otherwise; a worker that fails ends alone, without the other watchers.
 */
export const watch = watching(takeLatest);

/** The same, where each action counts by itself. */
export const watchEvery = watching(takeEvery);
