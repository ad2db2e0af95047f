import { decryptWithKey, encryptWithKey } from './passphraseCipher';

test('a text opens only unchanged and under its own passphrase', () => {
  const text = '{"memo":"Grüße, 안녕 👋"}';
  const sealed = encryptWithKey(text, 'right');
  expect(decryptWithKey(sealed, 'right')).toBe(text);
  expect(encryptWithKey(text, 'right')).not.toBe(sealed);
  expect(decryptWithKey(encryptWithKey('', ''), '')).toBe('');

  expect(() => decryptWithKey(sealed, 'wrong')).toThrow();
  expect(() => decryptWithKey(sealed.slice(0, -8), 'right')).toThrow();
  expect(() => decryptWithKey('', 'right')).toThrow();
  // One changed byte each in the salt, the nonce, the text and the tag.
  for (const at of [0, 20, 42, sealed.length - 8]) {
    const other = sealed[at] === 'A' ? 'B' : 'A';
    const changed = sealed.slice(0, at) + other + sealed.slice(at + 1);
    expect(() => decryptWithKey(changed, 'right')).toThrow();
  }
});
