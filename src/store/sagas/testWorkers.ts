import { type Action, applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { startOrders } from '@/api/orders';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { rootReducer } from '../rootReducer';
import { rootSaga } from '../rootSaga';
import { splashActions } from '../slices/splash';

/** Replacements for `fetch`. */
export const answering = (status: number, body: object) => () =>
  Promise.resolve(Response.json(body, { status }));
export const noConnection = () => Promise.reject(new TypeError('Network request failed'));
/** For the question what has become of an order. */
export const tellingOutcome = (data: object) => answering(200, { success: true, data });

/**
 * Lets the workers go on until they have nothing more to do. It counts turns of the event loop, since on a
 * busy machine a fixed time may pass before their first step.
 */
export async function settle(): Promise<void> {
  for (let turn = 0; turn < 10; turn += 1) await new Promise((resolve) => setTimeout(resolve, 1));
}

const running: Task[] = [];
let stopOrders = () => {};

/** Workers and open orders repeat some requests for as long as they fail, and would go on after the test. */
afterEach(async () => {
  for (const workers of running.splice(0)) workers.cancel();
  stopOrders();
  await keyValueStore.remove(STORAGE_KEYS.OPEN_ORDERS);
});

/** A store with all workers, for tests. Its reducer throws at an action of the type `refusing`. */
export function startWorkers({ refusing }: { refusing?: string } = {}) {
  /** Every action so far, the first one first. */
  const seen: Action[] = [];
  const saga = createSagaMiddleware();
  const reduce = (state: ReturnType<typeof rootReducer> | undefined, action: Action) => {
    seen.push(action);
    if (action.type === refusing) throw new Error('The reducer failed');
    return rootReducer(state, action);
  };
  const store = createStore(reduce, applyMiddleware(saga));
  running.push(saga.run(rootSaga));
  /** Hears of the orders that no worker waits for. */
  const news = jest.fn();
  stopOrders = startOrders({ userId: 'ann', token: 'pass' }, news);
  /** Signs ann out, and her or another user in. */
  const signInAs = async (userId: string) => {
    stopOrders();
    store.dispatch(splashActions.updateSplash({ isAuth: true }));
    if (userId !== 'ann') await keyValueStore.remove(STORAGE_KEYS.OPEN_ORDERS);
    stopOrders = startOrders({ userId, token: 'pass' }, news);
  };
  /** Dispatches the action and gives the actions that the workers dispatch after it. */
  const outcome = async (action: Action) => {
    seen.length = 0;
    store.dispatch(action);
    await settle();
    return seen.slice(1);
  };
  return { store, outcome, seen, news, signInAs };
}
