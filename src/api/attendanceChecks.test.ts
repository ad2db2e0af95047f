/*
 * Tests when `needsAttendanceCheckIn` reports a check-in as due, first from a stored record and
 * then from the service's answer. `fetch` is mocked, and every test starts with an empty schema
 * and the clock fixed on `today`.
 */
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmDeleteAll, realmUpsert } from '@/database/realmStore';
import { mathScore } from '@/database/storedAttendance';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { needsAttendanceCheckIn } from './attendanceChecks';

const SCHEMA = 'ATTENDANCE_SCHEMA';
const ask = jest.spyOn(globalThis, 'fetch');
jest.spyOn(console, 'log').mockImplementation();
const isDue = () => needsAttendanceCheckIn('anna1', 'pass', SCHEMA);

const [beforeYesterday, yesterday, today] = ['2026-03-02', '2026-03-03', '2026-03-04'] as const;
/**
 * Keep `days` in ascending order: the code under test takes the last key as the latest day.
 */
const attendance = (days: string[], enabled: boolean) => ({
  success: true,
  data: Object.fromEntries(days.map((day) => [day, { selectedColor: '#3CE0B4' }])),
  enabled,
});

beforeEach(async () => {
  // In Los Angeles it is still yesterday.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`${today}T04:00Z`));
  // Also clears the recorded calls, on which `not.toHaveBeenCalled` relies.
  ask.mockReset();
  await realmDeleteAll(SCHEMA);
  await keyValueStore.set(STORAGE_KEYS.LOCAL_DATA_OWNER, 'anna1');
});

// A last day equal to today leaves the decision to `enabled`. An earlier one means true, unless
// the score is used up, as for 2024-02-29.
test.each([
  ['attended today', attendance([yesterday, today], false), false],
  ['listed today without a stamp', attendance([yesterday, today], true), true],
  ['last attended yesterday', attendance([yesterday], false), true],
  ['last attended so long ago that no score is left', attendance(['2024-02-29'], true), false],
  ['never attended', attendance([], false), true],
  ['stored without days', { success: true }, false],
])('for a record %s it says so without asking the service', async (_, stored, expected) => {
  await realmUpsert(SCHEMA, { id: 1, data: JSON.stringify(stored) });
  expect(await isDue()).toBe(expected);
  expect(ask).not.toHaveBeenCalled();
});

test('without a stored record it asks the service, and no check-in is due if that fails', async () => {
  // Neither a lost connection nor a refusal stores anything, so the third call below still has to
  // ask.
  ask.mockRejectedValueOnce(new TypeError('Network request failed'));
  expect(await isDue()).toBe(false);
  ask.mockResolvedValueOnce(Response.json({ success: false, message: 'Not now.' }));
  expect(await isDue()).toBe(false);

  const attended = attendance([beforeYesterday], true);
  ask.mockResolvedValueOnce(Response.json(attended));
  expect(await isDue()).toBe(true);
  // The score is read from the schema, which shows that the fetched record was stored.
  expect(await mathScore(SCHEMA)).toBe(97);
});
