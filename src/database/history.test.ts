/*
 * Checks how transfers get into a history: numbered from the oldest, one row for each hash, and a
 * whole answer or nothing of it. The tables are emptied before each test, so numbers start at 0
 * again.
 */
import { nextHistoryId, storeHistory } from './history';
import { realmCreateMany, realmGetAll } from './realmStore';
import { emptyTables } from './userTables';

jest.spyOn(console, 'log').mockImplementation();

beforeEach(() => emptyTables());

const transfer = (hash: string, created: number, memo = '') => ({
  amount: 1,
  hash,
  from: 'anna',
  to: 'ben',
  created,
  memo,
});

test('a history is numbered without gaps, and has every transfer once', async () => {
  const [a, b] = [transfer('a', 1), transfer('b', 2)];
  const [c, d] = [transfer('c', 3), transfer('d', 4)];
  expect(await nextHistoryId('SKOVA_SCHEMA')).toBe(0);
  // Two screens sync at the same time, and one of the answers contains a transfer twice.
  await Promise.all([
    storeHistory('SKOVA_SCHEMA', [b, a]),
    storeHistory('SKOVA_SCHEMA', [d, c, c, b]),
  ]);
  // The first answer, newest first, gives a and b the numbers 0 and 1. Of the second, the repeated
  // c and the stored b drop out, so c and d get 2 and 3.
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual(
    [a, b, c, d].map((row, id) => ({ id, ...row })),
  );
  expect(await nextHistoryId('SKOVA_SCHEMA')).toBe(4);
  await realmCreateMany([{ id: 9, ...transfer('e', 9) }], 'SKOVA_SCHEMA');
  // There are five rows now, but the highest number is 9, so the next is the larger of 5 and 9 +
  // 1.
  expect(await nextHistoryId('SKOVA_SCHEMA')).toBe(10);
});

test('a history without numbers replaces a stored transfer by its newer version', async () => {
  await storeHistory('CKOVA_TX_HISTORY_SCHEMA', [transfer('a', 1, 'sent')]);
  expect(await storeHistory('CKOVA_TX_HISTORY_SCHEMA', [transfer('a', 1, 'done')])).toBe(true);
  expect(await realmGetAll('CKOVA_TX_HISTORY_SCHEMA')).toEqual([transfer('a', 1, 'done')]);
});

test('nothing is stored of an answer with a broken row, and the caller is told', async () => {
  // The valid transfer a is the older one and comes first, yet it isn't stored either: all rows
  // are made before any is written.
  const broken = JSON.parse('{"hash":"b","amount":null}');
  expect(await storeHistory('SKOVA_SCHEMA', [broken, transfer('a', 1)])).toBe(false);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
});
