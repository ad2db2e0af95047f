import type { Action, Reducer } from 'redux';

/**
 * Lets a reducer write a line for some of its actions. A line names the action; only for those marked
 * `whole`, which carry nothing secret, it shows the action itself.
 */
export const traced =
  <State>(lines: Readonly<Record<string, 'name' | 'whole'>>, reducer: Reducer<State, Action>) =>
  (state: State | undefined, action: Action): State => {
    const line = lines[action.type];
    if (line) console.debug('[store]', line === 'whole' ? action : action.type);
    return reducer(state, action);
  };
