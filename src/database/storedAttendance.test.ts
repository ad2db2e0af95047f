/*
 * Stores an attendance row through `realmUpsert`, then reads it back through the functions under
 * test, which share nothing but that table. Each test starts with it empty.
 */
import { realmDeleteAll, realmUpsert } from '@/database/realmStore';
import { DAY_MS, dateKey } from '@/rules/dates';
import { checkButtonEnable, mathScore } from './storedAttendance';

const schema = 'ATTENDANCE_SCHEMA';

const keep = (data: string) => realmUpsert(schema, { id: 1, data });

beforeEach(() => realmDeleteAll(schema));

test('the stored attendance gives the score, and tells whether a check-in is due', async () => {
  const data = { [dateKey(Date.now() - 2 * DAY_MS)]: { selectedColor: '#3CE0B4' } };
  await keep(JSON.stringify({ success: true, data, enabled: true }));
  // The only entry lies two days back, which costs 3 of the 100 points.
  expect(await mathScore(schema)).toBe(97);
  expect(await checkButtonEnable(schema)).toBe(true);
});

test('without a stored attendance, the score is 100, and the question for a check-in fails', async () => {
  expect(await mathScore(schema)).toBe(100);
  // A known table without a row is an error, but a missing table name just gives undefined.
  await expect(checkButtonEnable(schema)).rejects.toThrow();
  expect(await checkButtonEnable(undefined)).toBeUndefined();
});

test('a damaged attendance gives no score', async () => {
  await keep('{"success":tr');
  await expect(mathScore(schema)).rejects.toThrow();
});
