import type { Action } from 'redux';
import { endsSession } from './endsSession';
import type { GameAction, GameActionOf } from './gameResults';

type Actions = { [Type in GameAction['type']]: GameActionOf<Type> };

/** What each action does to a slice, by its type. */
type Changes<State> = {
  readonly [Type in keyof Actions]?: (state: State, action: Actions[Type]) => State;
};

/** The reducer of a slice of the game: its start value, also for the next user, and its changes. */
export function gameReducer<State>(start: State, changes: Changes<State>) {
  const isOurs = (action: Action): action is GameAction => Object.hasOwn(changes, action.type);
  const change = <Type extends keyof Actions>(state: State, type: Type, action: Actions[Type]) =>
    changes[type]?.(state, action) ?? state;

  return (state: State | undefined = start, action: Action): State => {
    if (endsSession(action)) return start;
    return isOurs(action) ? change(state, action.type, action) : state;
  };
}
