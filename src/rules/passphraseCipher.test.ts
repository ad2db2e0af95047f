/*
 * Checks that the cipher gives back the same text, and that it throws on another passphrase or a
 * changed text.
 */
import { decryptWithKey, encryptWithKey } from './passphraseCipher';

test('a text can be decrypted only unchanged and with its own passphrase', () => {
  const text = '{"memo":"Grüße, 안녕 👋"}';
  const encrypted = encryptWithKey(text, 'right');
  expect(decryptWithKey(encrypted, 'right')).toBe(text);
  // A fresh salt and nonce make each result different.
  expect(encryptWithKey(text, 'right')).not.toBe(encrypted);
  expect(decryptWithKey(encryptWithKey('', ''), '')).toBe('');

  expect(() => decryptWithKey(encrypted, 'wrong')).toThrow();
  // Eight characters are two whole Base64 groups, so the rest still decodes and decryption itself
  // has to fail.
  expect(() => decryptWithKey(encrypted.slice(0, -8), 'right')).toThrow();
  expect(() => decryptWithKey('', 'right')).toThrow();
  // One changed byte each in the salt, the nonce, the text and the tag.
  for (const at of [0, 20, 42, encrypted.length - 8]) {
    // The new letter always differs from the old one.
    const other = encrypted[at] === 'A' ? 'B' : 'A';
    const changed = encrypted.slice(0, at) + other + encrypted.slice(at + 1);
    expect(() => decryptWithKey(changed, 'right')).toThrow();
  }
});
