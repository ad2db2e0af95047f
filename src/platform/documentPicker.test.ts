import { getDocumentAsync } from 'expo-document-picker';
import { pickDocument } from './documentPicker';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));

test('a picked document is read where it is, and no copy stays on the phone', async () => {
  const asset = { name: 'anna.vkey', lastModified: 0 };
  jest.mocked(getDocumentAsync).mockImplementation(async ({ copyToCacheDirectory = true } = {}) => {
    const uri = copyToCacheDirectory
      ? 'file:///cache/DocumentPicker/1.vkey'
      : 'content://downloads/1';
    return { canceled: false, assets: [{ ...asset, uri }] };
  });
  const picked = { name: 'anna.vkey', address: 'content://downloads/1' };
  expect(await pickDocument(['*/*'])).toEqual(picked);

  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: true, assets: null });
  expect(await pickDocument(['*/*'])).toBeNull();
});
