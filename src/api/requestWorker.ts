import { call, put, type SagaReturnType, takeLatest } from 'redux-saga/effects';
import type { ActionOf, AppAction } from '@/store/actionTypes';
import type { HttpAnswer, RequestFailure } from './contract/outcome';

const isFailure = (error: unknown): error is RequestFailure =>
  typeof error === 'object' && error !== null;

/**
 * Runs one request for one action and puts its outcome into the store: the answer, or the failure,
 * which can also be the store's own in taking the answer.
 */
export const requestWorker = <Taken, Answer>(
  request: (action: Taken) => Promise<HttpAnswer<Answer>>,
  answered: (answer: HttpAnswer<Answer>) => AppAction,
  failed: (failure: RequestFailure) => AppAction,
) =>
  function* work(action: Taken) {
    try {
      const answer: SagaReturnType<typeof request> = yield call(request, action);
      yield put(answered(answer));
    } catch (error) {
      yield put(failed(isFailure(error) ? error : {}));
    }
  };

/**
 * Runs the worker for each action of the type. A later one replaces an earlier, whose answer could
 * overtake it otherwise; a worker that fails ends alone, without the other watchers.
 */
export const watch = <Type extends AppAction['type']>(
  type: Type,
  worker: (action: ActionOf<Type>) => Generator,
) =>
  function* watcher() {
    yield takeLatest(type, function* guarded(action: ActionOf<Type>) {
      try {
        yield* worker(action);
      } catch {
        console.log('[worker] failed', type);
      }
    });
  };
