import { type Action, isAction, type Middleware } from 'redux';
import { isAppStateAction } from './appState';
import { settingActions } from './slices/setting';
import { splashActions } from './slices/splash';

type Take = (action: Action) => void;

/** What the app's start tells the store before it shows the sign-in page. */
const START_TYPES = new Set<string>(
  [...Object.values(settingActions), ...Object.values(splashActions)].map(({ type }) => type),
);

const callsForWorkers = ({ type }: Action) => !isAppStateAction({ type }) && !START_TYPES.has(type);

/**
 * Passes every action to the workers, once the reducers have dealt with it. The first screen needs
 * no workers, so they load later, with the first action that may be for one. Earlier actions wait for
 * them.
 */
export const workers: Middleware = ({ dispatch, getState }) => {
  const waiting: Action[] = [];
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
      // The workers may dispatch new actions meanwhile. They join the end of the queue.
      for (let next = waiting.shift(); next; next = waiting.shift()) channel.put(next);
      take = channel.put;
    } catch {
      // The next action loads them again.
      loading = false;
    }
  };

  let take: Take = (action) => {
    waiting.push(action);
    if (!loading && callsForWorkers(action)) load();
  };

  return (next) => (action) => {
    const result = next(action);
    if (isAction(action)) take(action);
    return result;
  };
};
