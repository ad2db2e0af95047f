/*
 * Tests how rows are written, changed and moved between the tables of the two kinds of user. The
 * tests write through `storeHistory`, `updateRecord` and the `realm` functions, then read the
 * tables back with `realmGetAll`. All of them share one database, so `emptyTables` has to run
 * before each.
 */
import { nextHistoryId, storeHistory } from './history';
import { realmCreateMany, realmGetAll, realmUpsert } from './realmStore';
import { emptyTables, moveUserTables, updateRecord } from './userTables';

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

const user = (fields: object) => ({ id: 1, data: JSON.stringify(fields) });

describe('histories', () => {
  test('are numbered without gaps, and contain every transfer once', async () => {
    const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((hash, index) => transfer(hash, index));
    if (!a || !b || !c || !d) throw new Error();
    expect(await nextHistoryId('SKOVA_SCHEMA')).toBe(0);
    // Two screens sync at the same time, and one of the answers contains a transfer twice.
    await Promise.all([
      storeHistory('SKOVA_SCHEMA', [b, a]),
      storeHistory('SKOVA_SCHEMA', [d, c, c, b]),
    ]);
    // The numbers follow `created`, although the first answer had `b` before `a`. Of the second
    // answer only `c` and `d` are new, and they get 2 and 3.
    expect(await realmGetAll('SKOVA_SCHEMA')).toEqual(
      [a, b, c, d].map((row, id) => ({ id, ...row })),
    );
    expect(await nextHistoryId('SKOVA_SCHEMA')).toBe(4);
    await realmCreateMany([{ id: 9, ...transfer('e', 9) }], 'SKOVA_SCHEMA');
    // The next number is the highest one plus one, not the count of rows, which is 5 here.
    expect(await nextHistoryId('SKOVA_SCHEMA')).toBe(10);
  });

  test('without numbers replace a stored transfer by its newer version', async () => {
    await storeHistory('CKOVA_TX_HISTORY_SCHEMA', [transfer('a', 1, 'sent')]);
    // The hash is the same, so the row is replaced and not added.
    expect(await storeHistory('CKOVA_TX_HISTORY_SCHEMA', [transfer('a', 1, 'done')])).toBe(true);
    expect(await realmGetAll('CKOVA_TX_HISTORY_SCHEMA')).toEqual([transfer('a', 1, 'done')]);
  });

  test('store nothing of an answer with a broken row, and say so', async () => {
    // `JSON.parse` returns `any`, which lets a row with a null amount past the type checker.
    const broken = JSON.parse('{"hash":"b","amount":null}');
    expect(await storeHistory('SKOVA_SCHEMA', [broken, transfer('a', 1)])).toBe(false);
    expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
  });
});

describe('the stored user', () => {
  const userRecord = async () => {
    const [row] = (await realmGetAll('USER_SCHEMA')) ?? [];
    return row && JSON.parse(row.data);
  };

  test('keeps both changes when two screens change it at once', async () => {
    await realmUpsert('USER_SCHEMA', user({ userId: 'anna', name: 'Anna' }));
    // Not awaited, so that the next change starts while this one is still under way. If both read
    // the record before either wrote it, the score would be lost.
    updateRecord('USER_SCHEMA', (record) => ({ ...record, score: 103 }));
    await updateRecord('USER_SCHEMA', (record) => ({ ...record, name: 'Anna B' }));
    expect(await userRecord()).toEqual({ userId: 'anna', name: 'Anna B', score: 103 });
  });

  test('is not written when there is none, or when the change returns nothing', async () => {
    // The table is empty at this point, and a change must not create a record.
    expect(await updateRecord('USER_SCHEMA', () => ({ name: 'Anna' }))).toBeUndefined();
    expect(await userRecord()).toBeUndefined();
    await realmUpsert('USER_SCHEMA', user({ userId: 'ben' }));
    expect(await updateRecord('USER_SCHEMA', () => undefined)).toBeUndefined();
    expect(await userRecord()).toEqual({ userId: 'ben' });
  });
});

test('rows move to the tables of the other kind of user, also late ones, until all are emptied', async () => {
  const rows = [transfer('b', 2), transfer('a', 1)].map((row, id) => ({ id, ...row }));
  await realmCreateMany(rows, 'SKOVA_SCHEMA');
  await realmUpsert('USER_SCHEMA', user({ userId: 'anna' }));
  await realmUpsert('SETTING_SCHEMA_NON_KYC', { id: 1, ant: 4 });
  expect(await realmGetAll('SKOVA_SCHEMA_NON_KYC')).toEqual([]);

  // The second round finds nothing left to move. It must still succeed, without doubling or losing
  // rows.
  for (let twice = 0; twice < 2; twice++) {
    expect(await moveUserTables(true)).toBe(true);
    expect(await realmGetAll('SKOVA_SCHEMA_NON_KYC')).toEqual(rows);
    expect(await realmGetAll('SETTING_SCHEMA_NON_KYC')).toMatchObject([{ ant: 4 }]);
    expect(await realmGetAll('USER_SCHEMA')).toHaveLength(1);
  }

  // An answer that was asked for before the change is stored under the old name.
  await storeHistory('SKOVA_SCHEMA', [transfer('c', 3)]);
  // `c` gets number 2 because the old name now leads to the moved rows, which hold 0 and 1.
  const all = [...rows, { id: 2, ...transfer('c', 3) }];
  expect(await realmGetAll('SKOVA_SCHEMA_NON_KYC')).toEqual(all);
  expect(await moveUserTables(false)).toBe(true);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual(all);

  expect(await emptyTables()).toBe(true);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
  expect(await realmGetAll('USER_SCHEMA')).toEqual([]);
  await storeHistory('SKOVA_SCHEMA_NON_KYC', [transfer('d', 4)]);
  // Emptying also ends the redirection set up by the last move; otherwise `d` would turn up here.
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
});
