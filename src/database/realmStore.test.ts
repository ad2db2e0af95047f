import { realmConfig } from './realmConfig';
import {
  realmCreate,
  realmCreateList,
  realmCreateMany,
  realmCreateWithMode,
  realmDeleteAll,
  realmFindEquals,
  realmFindWhere,
  realmGetAll,
  realmGetJsonProperty,
  realmGetLast,
  realmGetMaxId,
  realmGetPage,
  realmGetPageSorted,
  realmGetPageSortedBy,
  realmReplaceAll,
  realmUpsert,
  realmUpsertMany,
} from './realmStore';
import type { SchemaName } from './schemas';
import { updateRecord } from './userTables';

const log = jest.spyOn(console, 'log').mockImplementation();

afterEach(async () => {
  for (const { name } of realmConfig.schema) await realmDeleteAll(name as SchemaName);
});

const transfer = (id: number, memo?: string) => ({
  id,
  amount: id / 10,
  hash: `hash-${id}`,
  from: 'anna',
  to: 'ben',
  created: 1_700_000_000_000 + id,
  memo,
});

const transfers = (count: number) => Array.from({ length: count }, (_, id) => transfer(id));

test('a new row takes defaults and drops unknown fields, an update changes only what is given', async () => {
  const received = { id: 1, dollar: true, sentByTheService: 'more' };
  const stored = await realmUpsert('SETTING_SCHEMA', received);
  expect(stored).not.toHaveProperty('sentByTheService');
  expect(stored).toMatchObject({
    id: 1,
    attendance: false,
    witness: false,
    dollar: true,
    decimalBool: 6,
    ant: 0,
    biomestrics: false,
  });
  await realmUpsert('SETTING_SCHEMA', { id: 1, attendance: true, dollar: undefined });
  expect(await realmGetAll('SETTING_SCHEMA')).toMatchObject([{ attendance: true, dollar: true }]);
  expect(await realmGetAll('SETTING_SCHEMA_NON_KYC')).toEqual([]);
});

test('one refused row stops the whole write, and the table stays as it was', async () => {
  await realmCreateMany(transfers(3), 'SKOVA_SCHEMA');
  const before = await realmGetAll('SKOVA_SCHEMA');

  const wrongType = { ...transfer(4), amount: '12' } as unknown as ReturnType<typeof transfer>;
  expect(await realmCreateMany([transfer(3), transfer(1)], 'SKOVA_SCHEMA')).toBeUndefined();
  expect(await realmCreateMany([transfer(3), wrongType], 'SKOVA_SCHEMA')).toBeUndefined();
  expect(await realmCreateList([transfer(1)], 'SKOVA_SCHEMA')).toEqual([]);
  expect(await realmReplaceAll('SKOVA_SCHEMA', [transfer(7), transfer(7)])).toBeUndefined();
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual(before);

  expect(await realmReplaceAll('SKOVA_SCHEMA', [transfer(7)])).toHaveLength(1);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([transfer(7)]);
});

test('rows stay in the order of their creation, and a replaced one keeps its place', async () => {
  await realmCreateMany([transfer(5), transfer(2), transfer(9)], 'AKOVA_SCHEMA');
  await realmUpsertMany([transfer(2, 'again'), transfer(1)], 'AKOVA_SCHEMA');
  const rows = await realmGetAll('AKOVA_SCHEMA');
  expect(rows?.map(({ id, memo }) => [id, memo])).toEqual([
    [5, undefined],
    [2, 'again'],
    [9, undefined],
    [1, undefined],
  ]);
});

test('calls take effect in the order in which they were made, with the values of that moment', async () => {
  const item = { id: 1, class: 'tool', type: 'axe', zibu: 5, quantity: 1 };
  const list = [item, item];
  realmCreateMany(list, 'GAME_ITEM_SCHEMA');
  realmDeleteAll('GAME_ITEM_SCHEMA');
  realmCreateMany(list, 'GAME_ITEM_SCHEMA');
  const read = realmGetAll('GAME_ITEM_SCHEMA');
  realmDeleteAll('GAME_ITEM_SCHEMA');
  list.pop();
  expect(await read).toEqual([item, item]);
  expect(await realmGetAll('GAME_ITEM_SCHEMA')).toEqual([]);
});

test('texts are read back unchanged, even those that look like SQL', async () => {
  const texts = [
    `'); DROP TABLE "SKOVA_SCHEMA"; --`,
    '" OR ""="',
    '%_?1$x:y@z\\u0041\n\r\t',
    'a family 👨‍👩‍👧‍👦 and שלום עולם',
    'long '.repeat(20_000),
    '',
  ];
  const rows = texts.map((hash, id) => ({ ...transfer(id, hash), hash }));
  await realmCreateMany(rows, 'SKOVA_SCHEMA');
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual(rows);
  for (const row of rows) expect(await realmFindEquals('SKOVA_SCHEMA', row.hash)).toEqual([row]);
  await realmUpsert('SKOVA_SCHEMA', { id: 0, memo: 'a\0b' });
  expect((await realmGetAll('SKOVA_SCHEMA'))?.[0]?.memo).toBe('a\uFFFDb');
});

test('numbers are read back to the last digit', async () => {
  const amounts = [0.1 + 0.2, 1 / 3, 1e-7, 123456789.123456, -0.3, 5e-324, 1.7e308];
  const rows = amounts.map((amount, id) => ({
    ...transfer(id),
    amount,
    created: 2 ** 53 - 1 - id,
  }));
  await realmCreateMany(rows, 'SKOVA_SCHEMA');
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual(rows);
});

test('pages have their rows, and the length and sums of the whole table', async () => {
  await realmCreateMany(transfers(10_000), 'SKOVA_SCHEMA');
  const ids = (page?: { data: { id: number }[] }) => page?.data.map(({ id }) => id);

  const second = await realmGetPage('SKOVA_SCHEMA', 10, 13);
  expect(second?.length).toBe(10_000);
  expect(ids(second)).toEqual([9989, 9988, 9987]);
  expect(ids(await realmGetPage('SKOVA_SCHEMA', 9_998, 10_008))).toEqual([1, 0]);
  expect((await realmGetPage('SKOVA_SCHEMA'))?.data).toHaveLength(10_000);
  expect(ids(await realmGetPageSortedBy('SKOVA_SCHEMA', 0, 2))).toEqual([9999, 9998]);
  expect(ids(await realmGetPageSortedBy('SKOVA_SCHEMA', 0, 2, 'amount', false))).toEqual([0, 1]);

  const sorted = await realmGetPageSorted('SKOVA_SCHEMA', 9_996, 10_004, undefined, 7);
  expect(sorted).toMatchObject({ totalRecord: 10_000, totalPage: 1429, currentTotal: 10_000 });
  expect(sorted?.dataAll?.sum('amount')).toBeCloseTo(4_999_500);

  const none = { data: [], length: 0 };
  expect(await realmGetPage('AKOVA_SCHEMA', 0, 10)).toEqual(none);
  expect(await realmGetPageSorted('AKOVA_SCHEMA', 0, 10, 'id', 10)).toEqual(none);
  // The rows of this table have no "id".
  expect(await realmGetPage('CKOVA_TX_HISTORY_SCHEMA', 0, 10)).toEqual(none);
});

test('the row with the highest id can be read, also the first one with the id 0', async () => {
  expect(await realmGetMaxId('SKOVA_SCHEMA')).toBeUndefined();
  expect(await realmGetLast('SKOVA_SCHEMA')).toBeUndefined();
  await realmCreate(transfer(0), 'SKOVA_SCHEMA');
  expect(await realmGetMaxId('SKOVA_SCHEMA')).toBe(0);
  expect(await realmGetLast('SKOVA_SCHEMA')).toEqual(transfer(0));
});

test('one property of a stored record can be read, and a damaged record gives null', async () => {
  expect(await realmGetJsonProperty('CLASS_SCHEMA', 'level')).toBeUndefined();
  await realmUpsert('CLASS_SCHEMA', { id: 1, data: '{"level":3}' });
  expect(await realmGetJsonProperty('CLASS_SCHEMA', 'level')).toBe(3);
  await realmUpsert('CLASS_SCHEMA', { id: 1, data: '{"level":' });
  expect(await realmGetJsonProperty('CLASS_SCHEMA', 'level')).toBeNull();
});

describe('tiles, which have a text as their key', () => {
  const tile = (tileX: number, tileY: number) => ({
    quadKey: `${tileX}/${tileY}`,
    quadKeyParent: '0',
    tileX,
    tileY,
    mainnetId: 'anna',
    myStandard: 1,
    myStandardCoupon: 0,
    myLbLand: 0,
    otherStandard: 0,
  });
  beforeEach(() => realmCreateMany([tile(0, 5), tile(1, 5), tile(2, 6), tile(3, 5)], 'ORBISFELD'));

  test('are changed by their key, and not created a second time', async () => {
    await realmUpsert('ORBISFELD', { quadKey: '1/5', myStandard: 7 });
    expect(await realmCreateWithMode('ORBISFELD', tile(2, 6), 'create')).toBeUndefined();
    await realmCreateWithMode('ORBISFELD', { ...tile(2, 6), myLbLand: 3 }, 'update');
    expect(await realmGetAll('ORBISFELD')).toEqual([
      tile(0, 5),
      { ...tile(1, 5), myStandard: 7 },
      { ...tile(2, 6), myLbLand: 3 },
      tile(3, 5),
    ]);
  });

  test('are found by a range of each field, and not by a missing value', async () => {
    const inside = await realmFindWhere('ORBISFELD', { tileX: [0, 2], tileY: [5, 5] });
    expect(inside?.map(({ quadKey }) => quadKey)).toEqual(['0/5', '1/5']);
    expect(await realmFindWhere('ORBISFELD', { quadKey: undefined })).toEqual([]);
  });
});

test('a settlement is found by the hash of its reward, since it has no other', async () => {
  const settled = {
    potaDate: 1,
    potaAmount: 2.5,
    potaRewardAmount: 1,
    potafeeAmount: 0,
    rewardHash: 'reward',
    feeHash: 'fee',
    dayByday: '[]',
  };
  await realmCreate(settled, 'DAYBYDAY_SCHEMA');
  expect(await realmFindEquals('DAYBYDAY_SCHEMA', 'reward')).toEqual([settled]);
});

test('emptying a table tells that it has worked', async () => {
  await realmCreate(transfer(1), 'SKOVA_SCHEMA');
  expect(await realmDeleteAll('SKOVA_SCHEMA')).toBe(true);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
});

test('a call without a table name does nothing, and one with an unknown name fails', async () => {
  expect(await realmCreate(transfer(1), undefined)).toBeUndefined();
  expect(await realmGetAll(undefined)).toBeUndefined();
  expect(await realmDeleteAll(undefined)).toBeUndefined();
  const unknown = 'sqlite_schema' as SchemaName;
  expect(await realmGetAll(unknown)).toBeNull();
  expect(await realmDeleteAll(unknown)).toBe(false);
});

test('the log shows no row of a table with secrets', async () => {
  const secret = { id: 1, data: '{"token":"do-not-show"}' };
  await realmUpsert('USER_SCHEMA', secret);
  await realmUpsert('USER_UPDATE_NON_KYC', secret);
  await realmUpsert('USER_SCHEMA', { ...secret, id: 1.5 });
  await realmCreate(secret, 'USER_SCHEMA');
  await realmUpsert('USER_SCHEMA', { id: 1, data: 'do-not-show' });
  await updateRecord('USER_SCHEMA', (record) => record);
  await realmUpsert('USER_SCHEMA', secret);
  expect(await realmGetAll('USER_SCHEMA')).toEqual([secret]);
  expect(log).toHaveBeenCalled();
  expect(JSON.stringify(log.mock.calls)).not.toContain('do-not-show');
});
