import { fetchAttendanceScore } from '@/api/attendanceChecks';
import type { AttendanceDay, AttendanceRecord } from '@/api/contract/records';
import { ATTENDANCE_COLOR_B } from '@/config/attendanceMarks';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmDeleteAll, realmUpsert } from '@/database/realmStore';
import { storedAttendance } from '@/database/storedAttendance';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { inEachTimeZone } from '@/rules/testTimeZone';
import {
  daysUntil,
  loadAttendance,
  reloadAttendance,
  scoreOf,
  stampToday,
} from './attendanceRecord';

const SCHEMA = 'ATTENDANCE_SCHEMA';
const session = { userId: 'anna', token: 'token' };
const stamped: AttendanceDay = { selected: true, selectedColor: '#3B3480', marked: false };
const missed = { selected: true, selectedColor: ATTENDANCE_COLOR_B };
const open = { marked: true };

/** The services' answers by path. Without one the line is dead. */
const answers = new Map<string, object>();
const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
  const answer = answers.get(String(address).split('/').pop() ?? '');
  if (!answer) throw new Error('No connection');
  return Response.json({ success: true, ...answer });
});
const askedFor = (path: string) =>
  ask.mock.calls.filter(([address]) => String(address).endsWith(`/${path}`)).length;

/** At this hour it is still the day before in Los Angeles. */
const setDay = (date: string) => answers.set('clock', { data: Date.parse(`${date}T04:00:00Z`) });
const keep = (data: AttendanceRecord['data'], enabled = true) =>
  realmUpsert(SCHEMA, { id: 1, data: JSON.stringify({ success: true, data, enabled }) });

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  answers.clear();
  await realmDeleteAll(SCHEMA);
  await keyValueStore.set(STORAGE_KEYS.LOCAL_DATA_OWNER, 'anna');
});

test('days without a stamp are missed, except for today and before the first stamp', () => {
  const known = { '2024-02-27': open, '2024-02-28': stamped, '2024-02-29': open };
  const days = daysUntil('2024-03-02', known);
  expect(Object.entries(days)).toEqual([
    ['2024-02-28', stamped],
    ['2024-02-29', missed],
    ['2024-03-01', missed],
    ['2024-03-02', open],
  ]);
  expect(daysUntil('2024-03-02', {})).toEqual({ '2024-03-02': open });
});

inEachTimeZone(() => {
  test('the stamp of today counts at once', () => {
    const data = { '2024-03-05': stamped, '2024-03-06': stamped };
    expect(scoreOf({ success: true, data, enabled: false })).toBe(102);
  });
});

test('a new day is fetched once, with a check-in that this phone has missed', async () => {
  await keep({ '2024-03-04': stamped, '2024-03-05': open });
  setDay('2024-03-06');
  answers.set('attendance', {
    data: { '2024-03-04': stamped, '2024-03-05': stamped },
    enabled: true,
  });
  const first = await loadAttendance(session, SCHEMA);
  expect(first.data).toEqual({
    '2024-03-04': stamped,
    '2024-03-05': stamped,
    '2024-03-06': open,
  });
  expect(first.enabled).toBe(true);
  expect(scoreOf(first)).toBe(102);
  expect(await loadAttendance(session, SCHEMA)).toEqual(first);
  expect(askedFor('attendance')).toBe(1);
});

test('whose score had run out can check in as soon as the service lets them begin anew', async () => {
  setDay('2024-03-06');
  await keep({ '2024-01-01': stamped, '2024-03-06': open });
  answers.set('attendance', { data: {}, enabled: true });
  const record = await loadAttendance(session, SCHEMA);
  expect(record).toMatchObject({ data: { '2024-03-06': open }, enabled: true });
  expect(scoreOf(record)).toBe(100);
});

test('without an answer the phone goes on with what it knows, and asks again next time', async () => {
  setDay('2024-03-06');
  await expect(loadAttendance(session, SCHEMA)).rejects.toThrow();
  await keep({ '2024-03-04': stamped }, false);
  const record = await loadAttendance(session, SCHEMA);
  expect(record).toMatchObject({ data: { '2024-03-05': missed }, enabled: true });
  expect(scoreOf(record)).toBe(97);
  await loadAttendance(session, SCHEMA);
  expect(askedFor('attendance')).toBe(3);

  // Whose session has ended, for example, is told so.
  answers.set('attendance', { success: false, message: 'Not now.' });
  await expect(loadAttendance(session, SCHEMA)).rejects.toThrow('refused');
});

test('an answer from before the check-in doesn’t take the stamp back', async () => {
  const days = { '2024-03-06': stamped };
  await keep({ '2024-03-06': open });
  let answerLate = () => {};
  ask.mockReturnValueOnce(
    new Promise((resolve) => {
      answerLate = () => resolve(Response.json({ success: true, data: { '2024-03-06': open } }));
    }),
  );
  const score = fetchAttendanceScore('anna', 'token', SCHEMA);
  answers.set('check-in', { data: { profile: {}, standing: { class: 1 }, days } });
  await stampToday(session, 'key', SCHEMA);

  answers.set('attendance', { data: days, enabled: false });
  answerLate();
  await score;
  expect(await storedAttendance(SCHEMA)).toMatchObject({ data: days, enabled: false });
});

test('a stamp is kept, and a reload takes over what the service says', async () => {
  await keep({ '2024-03-04': stamped, '2024-03-06': open });
  const days = { '2024-03-06': stamped };
  answers.set('check-in', { data: { profile: {}, standing: { class: 1 }, days } });
  const { record, info } = await stampToday(session, 'key', SCHEMA);
  expect(record).toMatchObject({ data: { '2024-03-05': missed, ...days }, enabled: false });
  expect(info.standing).toEqual({ class: 1 });
  expect(await storedAttendance(SCHEMA)).toEqual(record);

  setDay('2024-03-06');
  answers.set('attendance', { data: days, enabled: false });
  expect(await reloadAttendance(session, SCHEMA)).toMatchObject({ data: days, enabled: false });
  expect((await storedAttendance(SCHEMA))?.data).toEqual(days);
});

test('a stamp after days that the phone knows nothing of brings them too', async () => {
  const [known, missedOut, now] = ['2024-03-04', '2024-03-05', '2024-03-06'];
  const days = { [now]: stamped };
  answers.set('check-in', { data: { profile: {}, days } });
  await keep({ [known]: stamped });
  // The service can't be asked, so the phone goes on with what it knows.
  const { record } = await stampToday(session, 'key', SCHEMA);
  expect(record).toMatchObject({ data: { [missedOut]: missed, ...days }, enabled: false });

  const all = { [known]: stamped, [missedOut]: stamped, ...days };
  answers.set('attendance', { data: all, enabled: false });
  for (const stored of [{ [known]: stamped }, undefined]) {
    await realmDeleteAll(SCHEMA);
    if (stored) await keep(stored);
    expect((await stampToday(session, 'key', SCHEMA)).record).toMatchObject({
      data: all,
      enabled: false,
    });
  }
});

test('what arrives after another user has signed in is not stored as theirs', async () => {
  setDay('2024-03-06');
  answers.set('attendance', { data: { '2024-03-06': stamped }, enabled: false });
  await keyValueStore.set(STORAGE_KEYS.LOCAL_DATA_OWNER, 'bert');
  await loadAttendance(session, SCHEMA);
  expect(await storedAttendance(SCHEMA)).toBeUndefined();
});
