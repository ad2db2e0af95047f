import { type Action, isAction, type Middleware } from 'redux';
import { isAppStateAction } from './appState';

type Take = (action: Action) => void;

/**
 * Hands every action to the workers, after the reducers. The first screen needs none of them, so they
 * load with the first action of the app's own; whatever came before they run is handed on then.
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
      // Also takes what the workers themselves dispatch meanwhile.
      for (let next = waiting.shift(); next; next = waiting.shift()) channel.put(next);
      take = channel.put;
    } catch {
      // The next action tries again.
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
