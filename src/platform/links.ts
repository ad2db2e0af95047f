import { Linking } from 'react-native';
import { isOpenable } from './linkSchemes';

/** Opens a link outside the app. False when it may not be opened, or nothing takes it. */
export async function openLink(address: string): Promise<boolean> {
  if (!isOpenable(address)) return false;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}
