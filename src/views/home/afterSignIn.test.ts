import { realmGetAll, realmUpsert, SCHEMA_NAMES_DEFAULT } from '@/database';
import { emptyTables } from '@/database/userTables';
import { DAY_MS, dateKey } from '@/rules/dates';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { ensureSettings, refreshClass } from './afterSignIn';

const names = { ...SCHEMA_NAMES_DEFAULT, isNonKycUser: false };
const user = { userId: 'anna1', token: 'pass', class: 4 };
const ask = jest.spyOn(globalThis, 'fetch');
jest.spyOn(console, 'log').mockImplementation();

const stored = async (schema: 'USER_SCHEMA' | 'CLASS_SCHEMA') => {
  const [row] = (await realmGetAll(schema)) ?? [];
  return row && JSON.parse(row.data);
};

/** Each day without a check-in costs three points. */
const attendedOnce = (daysAgo: number) => {
  const data = { [dateKey(Date.now() - daysAgo * DAY_MS)]: { selectedColor: '#3CE0B4' } };
  return realmUpsert('ATTENDANCE_SCHEMA', { id: 1, data: JSON.stringify({ data }) });
};

beforeEach(async () => {
  ask.mockReset();
  await emptyTables();
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify({ ...user, email: 'new' }) });
  store.dispatch(accountActions.removeAccount());
  store.dispatch(accountActions.updateAccount(user));
});

test('a user gets settings once', async () => {
  await ensureSettings(store.dispatch, { witnessNotices: true }, names);
  await ensureSettings(store.dispatch, { witnessNotices: false }, names);
  const settings = {
    id: 1,
    attendance: false,
    witness: true,
    dollar: false,
    decimalBool: 6,
    ant: 1,
  };
  expect(await realmGetAll('SETTING_SCHEMA')).toEqual([expect.objectContaining(settings)]);
  expect(store.getState().system.settings).toEqual(settings);
});

test('after many missed days the class is refreshed, and newer fields of the user stay', async () => {
  await attendedOnce(60);
  const data = { index: 1, score: 0 };
  ask
    .mockResolvedValueOnce(Response.json({ success: true, index: 1 }))
    .mockResolvedValueOnce(Response.json({ success: true, data }));
  await refreshClass(store.dispatch, user, names);
  expect(await stored('CLASS_SCHEMA')).toEqual(data);
  expect(await stored('USER_SCHEMA')).toEqual({ ...user, email: 'new', class: 1 });
  expect(store.getState().account.class).toBe(1);
});

test('a user with points left, or without a class, keeps what they have', async () => {
  await attendedOnce(10);
  await refreshClass(store.dispatch, user, names);
  await attendedOnce(60);
  await refreshClass(store.dispatch, { ...user, class: undefined }, names);
  expect(ask).not.toHaveBeenCalled();
});

test.each([
  ['refused', () => Response.json({ success: false, message: 'Not now.' }), 'Not now.'],
  ['without an answer', () => Promise.reject(new TypeError('Network')), /network/],
])('a refresh that ends %s changes nothing and tells the user', async (_, end, message) => {
  await attendedOnce(60);
  ask
    .mockResolvedValueOnce(Response.json({ success: true, index: 1 }))
    .mockImplementationOnce(async () => end());
  await refreshClass(store.dispatch, user, names);
  expect(store.getState().account.class).toBe(4);
  expect(await stored('CLASS_SCHEMA')).toBeUndefined();
  expect(store.getState().messageToast.message).toMatch(message);
});
