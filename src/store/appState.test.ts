/*
 * Checks which store actions follow from the phone's states, and that the first one waits for a
 * timer.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { followAppState } from './appState';

it('reports the state at the start, though not at once, and then every change', () => {
  jest.useFakeTimers();
  Object.assign(AppState, { currentState: 'active' });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const dispatch = jest.fn();

  followAppState(dispatch);
  expect(dispatch).not.toHaveBeenCalled();
  jest.runAllTimers();

  // The first `active` repeats what the timer reported, so it sends nothing. `unknown` has no
  // action but still replaces the last state, so the `active` after it is reported again.
  const changes: AppStateStatus[] = ['active', 'unknown', 'active', 'inactive', 'background'];
  for (const change of changes) listen.mock.calls[0]?.[1](change);
  expect(dispatch.mock.calls.map(([{ type }]) => type)).toEqual([
    'APP_STATE.FOREGROUND',
    'APP_STATE.FOREGROUND',
    'APP_STATE.INACTIVE',
    'APP_STATE.BACKGROUND',
  ]);
});
