import { ed25519 } from '@noble/curves/ed25519.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { base58 } from '@scure/base';

/** Who can sign in to fresh services, and what they are there to show. */
export const DEMO_ACCOUNTS = [
  {
    userId: 'alice',
    password: 'alice2026',
    shows: 'verified, with e-mail, a wallet and friends; has played for long',
  },
  { userId: 'bruno', password: 'bruno2026', shows: 'verified, without e-mail; new to the game' },
  {
    userId: 'carol',
    password: 'carol2026',
    shows: 'not verified, with e-mail; has yet to choose a character',
  },
  { userId: 'david', password: 'david2026', shows: 'has to complete the profile first' },
] as const;

/** Always the same keys for an ID, so that a key file once saved fits fresh services too. */
export function demoKeys(userId: string): { publicKey: string; privateKey: string } {
  const seed = sha256(utf8ToBytes(`velmora demo ${userId}`));
  const publicKey = ed25519.getPublicKey(seed);
  return {
    publicKey: base58.encode(publicKey),
    privateKey: base58.encode(concatBytes(seed, publicKey)),
  };
}
