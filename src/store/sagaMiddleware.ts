import { type Action, isAction, type Middleware } from 'redux';
import { isAppStateAction } from './appState';
import { settingActions } from './slices/setting';
import { splashActions } from './slices/splash';

type Pass = (action: Action) => void;

/** The actions of the app's start, before the sign-in page shows. No saga answers them. */
const START_TYPES = new Set<string>(
  [...Object.values(settingActions), ...Object.values(splashActions)].map(({ type }) => type),
);

const needsSagas = ({ type }: Action) => !isAppStateAction({ type }) && !START_TYPES.has(type);

/**
 * Passes every action to the sagas, once the reducers have dealt with it. The first screen needs none, so
 * they load with the first action that may be for one of them. Until then actions wait in a queue.
 */
export const sagaMiddleware: Middleware = ({ dispatch, getState }) => {
  const queue: Action[] = [];
  let loading = false;

  const load = async () => {
    loading = true;
    try {
      const [{ runSaga, stdChannel }, { rootSaga }] = await Promise.all([
        import('redux-saga'),
        import('./rootSaga'),
      ]);
      const channel = stdChannel<Action>();
      runSaga({ channel, dispatch, getState }, rootSaga);
      // The sagas may dispatch new actions meanwhile, which join the end of the queue.
      for (let next = queue.shift(); next; next = queue.shift()) channel.put(next);
      pass = channel.put;
    } catch {
      // The next action loads them again.
      loading = false;
    }
  };

  let pass: Pass = (action) => {
    queue.push(action);
    if (!loading && needsSagas(action)) load();
  };

  return (next) => (action) => {
    const result = next(action);
    if (isAction(action)) pass(action);
    return result;
  };
};
