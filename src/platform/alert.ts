import { Alert } from 'react-native';
import { inForeground } from './foreground';

export interface BlockingAlert {
  title: string;
  message: string;
  button: { text: string; onPress?: () => void };
}

/**
 * Shows an alert that closes only by its button. The phone drops an alert that comes while the app is in the
 * background, or behind the question for a permission. So that one waits until the user is back.
 */
export function showBlockingAlert({ title, message, button }: BlockingAlert): void {
  inForeground(() => Alert.alert(title, message, [button], { cancelable: false }));
}
