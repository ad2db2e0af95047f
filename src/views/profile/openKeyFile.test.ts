import type { KeyFileRecord } from '@/api/contract/records';
import { encryptKeyFile } from '@/helpers/keys/keyFile';
import { genKeyFunction } from '@/helpers/keys/keyPairs';
import { openKeyFile } from './openKeyFile';

function keysOf(account: string): KeyFileRecord {
  const pair = genKeyFunction();
  if (!pair.success) throw new Error('No key pair could be made');
  return { account, publicKey: pair.publicKey, privateKey: pair.privateKey };
}

const anna = keysOf('anna1');
const user = { userId: 'anna1', publicKey: anna.publicKey };
const file = (record: KeyFileRecord) => JSON.stringify(encryptKeyFile(record));

test.each([
  'anna1.vkey',
  'anna1 (1).vkey',
  'anna1(2).vkey',
  'anna1.vkey (1)',
  'Copy of anna1.VKEY',
  'anna1.vkey.txt',
])('the user’s own file is taken under the name "%s"', (name) =>
  expect(openKeyFile({ name, text: file(anna) }, user)).toEqual(anna),
);

test('a copy that a mail program has put on a line of its own is taken', () =>
  expect(openKeyFile({ name: 'anna1.vkey', text: `\n${file(anna)}\r\n` }, user)).toEqual(anna));

const older = keysOf('anna1');
test.each([
  ['without the extension', 'anna1.txt', file(anna), 'file_incorect'],
  ['that is empty', 'anna1.vkey', '', 'Read_file_not_success'],
  ['that is cut off', 'anna1.vkey', file(anna).slice(0, 60), 'Read_file_not_success'],
  ['of somebody else', 'ben22 (1).vkey', file(keysOf('ben22')), 'Incorect_file_infor'],
  ['with former keys', 'anna1.vkey', file(older), 'Incorect_file_infor'],
  [
    'with halves of two pairs',
    'anna1.vkey',
    file({ ...anna, privateKey: older.privateKey }),
    'Incorect_file_infor',
  ],
  [
    'with a damaged key',
    'anna1.vkey',
    file({ ...anna, privateKey: `${anna.privateKey}0` }),
    'Incorect_file_infor',
  ],
])('a file %s is refused', (_, name, text, error) =>
  expect(openKeyFile({ name, text }, user)).toBe(error),
);
