import type { UpdateReports } from './updateService';

const mockClient = {
  __esModule: true,
  isEnabled: true,
  setExtraParamAsync: jest.fn(),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  addUpdatesStateChangeListener: () => ({ remove() {} }),
};
jest.mock('expo-updates', () => mockClient);

/** The app's own check and that of its first screen, as they run at one start. */
async function start() {
  jest.resetModules();
  jest.clearAllMocks();
  const { render } = await import('@testing-library/react-native/pure');
  const { syncUpdates, withUpdates } = await import('./updates');
  const App = withUpdates(() => null, {
    installMode: 'onNextStart',
    deploymentKey: 'testers',
    checkFrequency: 'onAppStart',
  });
  const seen: string[] = [];
  const reports: UpdateReports = { onStatus: (status) => seen.push(status) };
  render(<App />);
  await syncUpdates(reports);
  return seen;
}

test('each start looks once for an update, loads it for the next one and reports the outcome', async () => {
  mockClient.checkForUpdateAsync.mockResolvedValue({ isAvailable: true });
  mockClient.fetchUpdateAsync.mockResolvedValue({ isNew: true });
  expect(await start()).toEqual(['checking', 'downloading', 'installedForNextStart']);
  expect(mockClient.setExtraParamAsync).toHaveBeenCalledWith('deployment-key', 'testers');
  expect(mockClient.checkForUpdateAsync).toHaveBeenCalledTimes(1);
  expect(mockClient.fetchUpdateAsync).toHaveBeenCalledTimes(1);

  mockClient.fetchUpdateAsync.mockRejectedValue(new Error('The signature is wrong'));
  expect(await start()).toEqual(['checking', 'downloading', 'failed']);

  mockClient.checkForUpdateAsync.mockResolvedValue({ isAvailable: false });
  expect(await start()).toEqual(['checking', 'upToDate']);

  mockClient.isEnabled = false;
  expect(await start()).toEqual(['upToDate']);
});
