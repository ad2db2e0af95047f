import { useEffect, useEffectEvent } from 'react';
import { type Action, isAction, type Middleware } from 'redux';
import type { ActionOf, AppAction } from './actionTypes';

type Listener = (action: Action) => void;

const listeners = new Set<Listener>();

/** Tells the screens that listen what the workers report, after the reducers. */
export const reports: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (isAction(action)) for (const tell of listeners) tell(action);
  return result;
};

const isOf = <Type extends AppAction['type']>(
  type: Type,
  action: Action,
): action is ActionOf<Type> => action.type === type;

/** Calls back at each action of the type while the screen shows: for outcomes that no slice keeps. */
export function useReport<Type extends AppAction['type']>(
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
