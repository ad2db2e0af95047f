import { type Action, isAction, type Middleware } from 'redux';
import { isAppStateAction } from './appState';

type Take = (action: Action) => void;

/**
 * Passes every action to the workers, once the reducers have dealt with it. The first screen needs
 * no workers, so they load later, with the first action that is not about the state of the app.
 * Earlier actions wait for them.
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
    if (!loading && !isAppStateAction(action)) load();
  };

  return (next) => (action) => {
    const result = next(action);
    if (isAction(action)) take(action);
    return result;
  };
};
