/*
 * Checks that an alert requested in the background is held back and appears once the app is active
 * again, with `switchTo` playing the phone's changes of state.
 */
import { Alert, AppState, type AppStateStatus } from 'react-native';
import { showBlockingAlert } from './alert';

const shown: string[] = [];

function switchTo(state: AppStateStatus) {
  AppState.currentState = state;
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
}

test('an alert that the phone would drop waits until the user is back', () => {
  // Drops alerts outside of `active`, so one that is shown too early never gets into `shown`.
  jest.spyOn(Alert, 'alert').mockImplementation((title) => {
    if (AppState.currentState === 'active') shown.push(title);
  });
  switchTo('active');
  showBlockingAlert({ title: 'first', message: '', button: { text: 'Ok' } });
  switchTo('background');
  showBlockingAlert({ title: 'second', message: '', button: { text: 'Ok' } });
  expect(shown).toEqual(['first']);
  switchTo('active');
  expect(shown).toEqual(['first', 'second']);
});
