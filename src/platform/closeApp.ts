import { reloadAppAsync } from 'expo';
import { BackHandler } from 'react-native';
import { onReturn } from './foreground';

/**
 * Closes the app. Android only moves it to the background, where its code keeps running. So when the user comes
 * back, all of it loads again, and the app starts as it did the first time.
 */
export function closeApp(): void {
  onReturn(reloadAppAsync);
  BackHandler.exitApp();
}
