import { syncUpdates } from './updates';

const mockClient = {
  __esModule: true,
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  addUpdatesStateChangeListener: () => ({ remove() {} }),
};
jest.mock('expo-updates', () => mockClient);

async function statuses() {
  const seen: string[] = [];
  await syncUpdates({ onStatus: (status) => seen.push(status) });
  return seen;
}

test('an update is downloaded for the next start, and every outcome is reported', async () => {
  mockClient.checkForUpdateAsync.mockResolvedValue({ isAvailable: true });
  mockClient.fetchUpdateAsync.mockResolvedValue({ isNew: true });
  expect(await statuses()).toEqual(['checking', 'downloading', 'installedForNextStart']);

  mockClient.fetchUpdateAsync.mockRejectedValue(new Error('The signature is wrong'));
  expect(await statuses()).toEqual(['checking', 'downloading', 'failed']);

  mockClient.checkForUpdateAsync.mockResolvedValue({ isAvailable: false });
  expect(await statuses()).toEqual(['checking', 'upToDate']);

  mockClient.isEnabled = false;
  expect(await statuses()).toEqual(['upToDate']);
});
