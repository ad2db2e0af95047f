import { HAS_PUSH_MESSAGES } from '@/config/appConfig';
import { APP_NAME } from '@/config/textConstants';

const CHANNEL = 'general';

/** Some networks block the service that gives the tokens. It then never answers. */
const TIMEOUT_MS = 5000;

const noTokenInTime = () =>
  new Promise<{ data: null }>((resolve) => {
    setTimeout(() => resolve({ data: null }), TIMEOUT_MS);
  });

/**
 * The token by which messages reach this device, or null when the user or the device refuses, or the build has
 * no push messages. Asks for the permission if the user hasn't decided yet.
 */
export async function pushToken(): Promise<string | null> {
  if (!HAS_PUSH_MESSAGES) return null;
  try {
    const messages = await import('expo-notifications');
    // Android does not ask the user for the permission until there is a channel.
    await messages.setNotificationChannelAsync(CHANNEL, {
      name: APP_NAME,
      importance: messages.AndroidImportance.DEFAULT,
    });
    const { granted } = await messages.requestPermissionsAsync();
    if (!granted) return null;
    const { data } = await Promise.race([messages.getDevicePushTokenAsync(), noTokenInTime()]);
    return typeof data === 'string' ? data : null;
  } catch {
    return null;
  }
}
