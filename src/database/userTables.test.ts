/*
 * Runs the changes of `userTables` against real tables, writing and reading through `realmStore`
 * and `storeHistory`. Two things are covered: `updateRecord` on the single user record, and moving
 * rows between the tables of the two kinds of user. Redirected names outlive a call, so what a
 * name reads depends on the moves made before it.
 */
import { storeHistory } from './history';
import { realmCreateMany, realmGetAll, realmUpsert } from './realmStore';
import { emptyTables, moveUserTables, updateRecord } from './userTables';

jest.spyOn(console, 'log').mockImplementation();

// Called without names, this also ends all redirection, so no test inherits the moves of the one
// before.
beforeEach(() => emptyTables());

const user = (fields: object) => ({ id: 1, data: JSON.stringify(fields) });

describe('the stored user', () => {
  const userRecord = async () => {
    const [row] = (await realmGetAll('USER_SCHEMA')) ?? [];
    return row && JSON.parse(row.data);
  };

  test('keeps both changes when two screens change it at once', async () => {
    await realmUpsert('USER_SCHEMA', user({ userId: 'anna', name: 'Anna' }));
    // Not awaited on purpose: the next change is asked for before this one is done, and must still
    // see score 103.
    updateRecord('USER_SCHEMA', (record) => ({ ...record, score: 103 }));
    await updateRecord('USER_SCHEMA', (record) => ({ ...record, name: 'Anna B' }));
    expect(await userRecord()).toEqual({ userId: 'anna', name: 'Anna B', score: 103 });
  });

  test('is not written when there is none, or when the change returns nothing', async () => {
    // Without a stored row the callback isn't even called.
    expect(await updateRecord('USER_SCHEMA', () => ({ name: 'Anna' }))).toBeUndefined();
    expect(await userRecord()).toBeUndefined();
    await realmUpsert('USER_SCHEMA', user({ userId: 'ben' }));
    expect(await updateRecord('USER_SCHEMA', () => undefined)).toBeUndefined();
    expect(await userRecord()).toEqual({ userId: 'ben' });
  });
});

const transfer = (hash: string, created: number) => ({
  amount: 1,
  hash,
  from: 'anna',
  to: 'ben',
  created,
});

test('rows move to the tables of the other kind of user, also late ones, until all are emptied', async () => {
  // The ids are 0 and 1 while the times run 2, 1, so a move that sorted by time would show.
  const rows = [transfer('b', 2), transfer('a', 1)].map((row, id) => ({ id, ...row }));
  await realmCreateMany(rows, 'SKOVA_SCHEMA');
  await realmUpsert('USER_SCHEMA', user({ userId: 'anna' }));
  await realmUpsert('SETTING_SCHEMA_NON_KYC', { id: 1, ant: 4 });
  expect(await realmGetAll('SKOVA_SCHEMA_NON_KYC')).toEqual([]);

  // The second round finds the old tables empty, so it must move nothing and leave the new rows
  // alone.
  for (let twice = 0; twice < 2; twice++) {
    expect(await moveUserTables(true)).toBe(true);
    expect(await realmGetAll('SKOVA_SCHEMA_NON_KYC')).toEqual(rows);
    expect(await realmGetAll('SETTING_SCHEMA_NON_KYC')).toMatchObject([{ ant: 4 }]);
    // Both kinds of user share this table, so it is never moved.
    expect(await realmGetAll('USER_SCHEMA')).toHaveLength(1);
  }

  // The answer to an earlier request is stored under the old name.
  await storeHistory('SKOVA_SCHEMA', [transfer('c', 3)]);
  // The late row continues the numbering after 0 and 1.
  const all = [...rows, { id: 2, ...transfer('c', 3) }];
  expect(await realmGetAll('SKOVA_SCHEMA_NON_KYC')).toEqual(all);
  // Another one comes while the rows move.
  const moved = moveUserTables(false);
  await storeHistory('SKOVA_SCHEMA_NON_KYC', [transfer('d', 4)]);
  expect(await moved).toBe(true);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([...all, { id: 3, ...transfer('d', 4) }]);

  expect(await emptyTables()).toBe(true);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
  expect(await realmGetAll('USER_SCHEMA')).toEqual([]);
  // Nothing is redirected after emptying, so this row stays in the table it names.
  await storeHistory('SKOVA_SCHEMA_NON_KYC', [transfer('e', 5)]);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
});

test('settings that the new table has already replace the older ones for good', async () => {
  await realmUpsert('SETTING_SCHEMA', { id: 1, ant: 4 });
  await realmUpsert('SETTING_SCHEMA_NON_KYC', { id: 1, ant: 5 });
  // The first move drops the older 4 and keeps 5. Were the 4 left behind, the move back would find
  // that table filled and take it for the newer one.
  for (const toNonKyc of [true, false]) {
    expect(await moveUserTables(toNonKyc)).toBe(true);
    expect(await realmGetAll('SETTING_SCHEMA')).toMatchObject([{ ant: 5 }]);
  }
});
