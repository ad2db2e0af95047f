import { Alert } from 'react-native';

export interface BlockingAlert {
  title: string;
  message: string;
  button: { text: string; onPress?: () => void };
}

/** Shows an alert that closes only by its button. */
export function showBlockingAlert({ title, message, button }: BlockingAlert): void {
  Alert.alert(title, message, [button], { cancelable: false });
}
