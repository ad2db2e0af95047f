import { AppState } from 'react-native';

/** Calls the function once, when the user next comes back to the app. */
export function onReturn(act: () => void): void {
  const listener = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    listener.remove();
    act();
  });
}

/** Calls the function at once, or when the user comes back if the app is in the background. */
export function inForeground(act: () => void): void {
  if (AppState.currentState === 'background') onReturn(act);
  else act();
}
