import { Linking } from 'react-native';
import { isOpenable } from './linkSchemes';

/**
 * Opens a link outside the app. Returns false when its kind is not allowed or the phone has no app
 * for it.
 */
export async function openLink(address: string): Promise<boolean> {
  if (!isOpenable(address)) return false;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}
