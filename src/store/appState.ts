import { AppState } from 'react-native';

const TYPES = new Map<string, AppStateAction['type']>([
  ['active', 'APP_STATE.FOREGROUND'],
  ['background', 'APP_STATE.BACKGROUND'],
  ['inactive', 'APP_STATE.INACTIVE'],
]);

export interface AppStateAction {
  type: 'APP_STATE.FOREGROUND' | 'APP_STATE.BACKGROUND' | 'APP_STATE.INACTIVE';
}

/**
 * Tells the store when the app goes to the background and comes back. The first action waits until the
 * store is complete.
 */
export function followAppState(dispatch: (action: AppStateAction) => void): void {
  let last = '';
  const report = (state: string) => {
    const type = state === last ? undefined : TYPES.get(state);
    last = state;
    if (type) dispatch({ type });
  };
  // A test that fails at once has ended when the timer runs. Using the import there would load the
  // module after the end, which crashes Jest and hides the test's own error.
  const phone = AppState;
  setTimeout(() => report(phone.currentState));
  phone.addEventListener('change', report);
}
