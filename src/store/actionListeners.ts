import { useEffect, useEffectEvent } from 'react';
import { type Action, isAction, type Middleware } from 'redux';
import type { ActionOf, AppAction } from './actionTypes';

type Listener = (action: Action) => void;

const listeners = new Set<Listener>();

/** Passes each action to the listeners below, once the reducers have dealt with it. */
export const notifyActionListeners: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (isAction(action)) for (const tell of listeners) tell(action);
  return result;
};

const isOf = <Type extends AppAction['type']>(
  type: Type,
  action: Action,
): action is ActionOf<Type> => action.type === type;

/** Resolves with the next action of one of these types: with the outcome of a request that a worker sends. */
export const nextAction = <Type extends AppAction['type']>(
  ...types: Type[]
): Promise<ActionOf<Type>> =>
  new Promise((resolve) => {
    const isAwaited = (action: Action): action is ActionOf<Type> =>
      types.some((type) => type === action.type);
    const listener: Listener = (action) => {
      if (!isAwaited(action)) return;
      listeners.delete(listener);
      resolve(action);
    };
    listeners.add(listener);
  });

/** Calls back at each action of this type while the screen is open. For results that the store doesn't keep. */
export function useActionListener<Type extends AppAction['type']>(
  type: Type,
  callback: (action: ActionOf<Type>) => void,
): void {
  const answer = useEffectEvent(callback);

  useEffect(() => {
    const listener: Listener = (action) => {
      if (isOf(type, action)) answer(action);
    };
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }, [type]);
}
