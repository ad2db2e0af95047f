import type { Action, Reducer } from 'redux';

/**
 * Writes a line to the log for some actions. A line has the type of the action. Only for types
 * marked `whole`, which never carry a secret, it has the whole action.
 */
export const withActionLog =
  <State>(lines: Readonly<Record<string, 'name' | 'whole'>>, reducer: Reducer<State, Action>) =>
  (state: State | undefined, action: Action): State => {
    const line = lines[action.type];
    if (line) console.debug('[store]', line === 'whole' ? action : action.type);
    return reducer(state, action);
  };
