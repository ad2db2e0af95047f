import { ATTENDANCE_COLOR_B, ATTENDANCE_START_SCORE } from '@/config/attendanceMarks';
import { attendanceScore, getScoreDaily } from './attendanceScore';
import { DAY_MS, dateKey } from './dates';

const DAY_ONE = Date.parse('2024-02-27');
const noonOf = (day: number) => DAY_ONE + (day - 0.5) * DAY_MS;

/** Days by their number, each attended with the points given. */
const attended = (points: Record<number, number>) =>
  Object.fromEntries(
    Object.entries(points).map(([day, scoreSecond]) => [
      dateKey(noonOf(Number(day))),
      { selectedColor: '#3CE0B4', scoreSecond },
    ]),
  );

test('a day is worth its points and the daily gain', () => {
  expect(getScoreDaily()).toBe(2);
  expect(getScoreDaily({ scoreFirst: '1', scoreSecond: '' })).toBe(102);
  expect(getScoreDaily({ scoreFirst: 0, scoreSecond: 5 })).toBe(7);
});

test.each([
  ['nobody attended yet', {}, 4, ATTENDANCE_START_SCORE],
  ['the day before yesterday only', attended({ 1: 0 }), 3, 97],
  ['a gap of one day, over the end of February', attended({ 1: 0, 2: 0, 4: 0 }), 4, 101],
  // 301 on day 2; eight missed days would take 24 off.
  ['300 once reached is kept', attended({ 1: 0, 2: 199 }), 11, 300],
  ['298 is not', attended({ 1: 0, 2: 196 }), 4, 295],
  ['the kept hundred rises', attended({ 1: 0, 2: 199, 3: 99 }), 11, 400],
  ['missed days end at 0', attended({ 1: 0 }), 60, 0],
])('%s', (_, days, today, score) => {
  expect(attendanceScore(days, noonOf(today))).toBe(score);
});

test('days marked as missed and days without a mark are not attended', () => {
  const days = {
    [dateKey(noonOf(1))]: { selectedColor: ATTENDANCE_COLOR_B },
    ...attended({ 2: 50 }),
    [dateKey(noonOf(3))]: { selectedColor: ATTENDANCE_COLOR_B },
    [dateKey(noonOf(4))]: {},
  };
  expect(attendanceScore(days, noonOf(4))).toBe(97);
});
