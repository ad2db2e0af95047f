import { getRandomValues } from 'expo-crypto';

/**
 * Keys and passphrases are made from `crypto.getRandomValues`, which the phone's script engine
 * lacks. There is no other source to fall back on: without this one, making a key throws.
 */
if (!globalThis.crypto?.getRandomValues) {
  Object.defineProperty(globalThis, 'crypto', {
    value: { ...globalThis.crypto, getRandomValues },
    configurable: true,
  });
}
