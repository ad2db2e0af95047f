const mockMessages = {
  AndroidImportance: { DEFAULT: 3 },
  setNotificationChannelAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
  getDevicePushTokenAsync: jest.fn(),
};
jest.mock('expo-notifications', () => mockMessages);

async function tokenWith(googleServicesFile: string) {
  jest.resetModules();
  jest.replaceProperty(process, 'env', {
    ...process.env,
    EXPO_PUBLIC_GOOGLE_SERVICES_FILE: googleServicesFile,
  });
  const { pushToken } = await import('./pushToken');
  return pushToken();
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('only a build with push messages asks the user to allow them', async () => {
  mockMessages.requestPermissionsAsync.mockResolvedValue({ granted: true });
  mockMessages.getDevicePushTokenAsync.mockResolvedValue({ data: 'token of this phone' });
  expect(await tokenWith('')).toBeNull();
  expect(mockMessages.requestPermissionsAsync).not.toHaveBeenCalled();
  expect(await tokenWith('google-services.json')).toBe('token of this phone');

  mockMessages.requestPermissionsAsync.mockResolvedValue({ granted: false });
  expect(await tokenWith('google-services.json')).toBeNull();
});
