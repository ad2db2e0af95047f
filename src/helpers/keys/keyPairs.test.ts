/*
 * Makes a real key pair and proves by signing that its halves belong together. Then the random
 * source is made to throw, and the failure must come back as a result.
 */
import { ed25519 } from '@noble/curves/ed25519.js';
import { base58 } from '@scure/base';
import { genKeyFunction } from './keyPairs';

test('a new key pair can sign, and none is made without a secure random source', () => {
  const pair = genKeyFunction();
  if (!pair.success) throw new Error('There should be a pair');
  const secret = base58.decode(pair.privateKey);
  const message = new TextEncoder().encode('transfer');
  // `sign` takes the 32-byte seed alone, so the public key behind it is cut off.
  const signature = ed25519.sign(message, secret.subarray(0, 32));
  expect(secret).toHaveLength(64);
  expect(base58.encode(secret.subarray(32))).toBe(pair.publicKey);
  expect(ed25519.verify(signature, message, base58.decode(pair.publicKey))).toBe(true);

  const source = jest.spyOn(globalThis.crypto, 'getRandomValues').mockImplementation(() => {
    throw new Error('No secure source');
  });
  expect(genKeyFunction()).toEqual({ success: false });
  source.mockRestore();
});
