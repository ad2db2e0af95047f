import { realmGetAll, realmUpsert } from '@/database/realmStore';
import { removeAllData } from './removeAllData';

const row = { id: 1, data: '{}' };

async function fill() {
  await realmUpsert('USER_SCHEMA', row);
  await realmUpsert('KOVA_SCHEMA', row);
}

const stored = () => Promise.all([realmGetAll('USER_SCHEMA'), realmGetAll('KOVA_SCHEMA')]);

test('tables are emptied by single names or by a whole record of names', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await fill();
  await removeAllData('KOVA_SCHEMA', undefined);
  expect(await stored()).toEqual([[row], []]);

  await fill();
  // Its callers don't wait for it, so a read right after the call must find the tables empty.
  removeAllData({ USER_SCHEMA: 'USER_SCHEMA', KOVA_SCHEMA: 'KOVA_SCHEMA', isNonKycUser: false });
  expect(await stored()).toEqual([[], []]);
});
