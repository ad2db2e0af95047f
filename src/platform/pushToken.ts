const CHANNEL = 'general';

/**
 * The token by which messages reach this device, or null when the user or the device refuses.
 * Asks for the permission if that hasn't been settled.
 */
export async function pushToken(): Promise<string | null> {
  try {
    const messages = await import('expo-notifications');
    // Android asks the user only once a channel exists.
    await messages.setNotificationChannelAsync(CHANNEL, {
      name: 'Velmora',
      importance: messages.AndroidImportance.DEFAULT,
    });
    const { granted } = await messages.requestPermissionsAsync();
    if (!granted) return null;
    const { data } = await messages.getDevicePushTokenAsync();
    return typeof data === 'string' ? data : null;
  } catch {
    return null;
  }
}
