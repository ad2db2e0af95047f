import { ed25519 } from '@noble/curves/ed25519.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { base58 } from '@scure/base';

/** The accounts of fresh services, as the first page and `npm start` list them. */
export const DEMO_ACCOUNTS = [
  {
    userId: 'alice',
    password: 'alice2026',
    shows: 'Verified, with friends, a full wallet and a long game',
  },
  {
    userId: 'bruno',
    password: 'bruno2026',
    shows: 'Verified, without an e-mail address, new to the game',
  },
  {
    userId: 'carol',
    password: 'carol2026',
    shows: 'Not verified, has yet to choose a character',
  },
  {
    userId: 'julia',
    password: 'julia2026',
    shows: 'May start to verify her identity, has all five jewels',
  },
  {
    userId: 'kevin',
    password: 'kevin2026',
    shows: 'Waits until his identity is verified',
  },
  {
    userId: 'chidi',
    password: 'chidi2026',
    shows: 'Lives in Nigeria, and verifies his identity by a number first',
  },
] as const;

/**
 * Tests also sign david in. He is in no list, because he has to complete his profile before he gets
 * in, and the app has no form for that yet.
 */
export const TEST_ACCOUNTS = [
  ...DEMO_ACCOUNTS,
  { userId: 'david', password: 'david2026' },
] as const;

/** Made from the ID, so that a saved key file still works after the services' data was deleted. */
export function demoKeys(userId: string): { publicKey: string; privateKey: string } {
  const seed = sha256(utf8ToBytes(`velmora demo ${userId}`));
  const publicKey = ed25519.getPublicKey(seed);
  return {
    publicKey: base58.encode(publicKey),
    privateKey: base58.encode(concatBytes(seed, publicKey)),
  };
}
