import { webcrypto as mockSource } from 'node:crypto';
import { randomBytes } from '@noble/hashes/utils.js';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array) => mockSource.getRandomValues(bytes),
}));

test("random bytes come from the phone's secure source, and can't be made without it", () => {
  Object.defineProperty(globalThis, 'crypto', { value: undefined, configurable: true });
  expect(() => randomBytes(32)).toThrow();
  jest.isolateModules(() => require('./secureRandom'));
  expect(randomBytes(32)).not.toEqual(randomBytes(32));
});
