import type { Action } from 'redux';
import { endsSession } from './endsSession';
import type { GameAction, GameActionOf } from './gameResults';

type Actions = { [Type in GameAction['type']]: GameActionOf<Type> };

/** What each action does to a slice, by its type. */
type Changes<State> = {
  readonly [Type in keyof Actions]?: (state: State, action: Actions[Type]) => State;
};

/** Makes the reducer of a slice of the game. It goes back to its initial state for the next user. */
export function createGameReducer<State>(initialState: State, changes: Changes<State>) {
  const isOurs = (action: Action): action is GameAction => Object.hasOwn(changes, action.type);
  const change = <Type extends keyof Actions>(state: State, type: Type, action: Actions[Type]) =>
    changes[type]?.(state, action) ?? state;

  return (state: State | undefined = initialState, action: Action): State => {
    if (endsSession(action)) return initialState;
    return isOurs(action) ? change(state, action.type, action) : state;
  };
}
