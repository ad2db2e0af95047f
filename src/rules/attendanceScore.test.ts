/*
 * Checks how attended and missed days add up to a score, and which class a score gives. Days are
 * plain numbers here: one helper turns them into instants, another into the record of marks that
 * attendanceScore reads.
 */
import { ATTENDANCE_COLOR_B, ATTENDANCE_START_SCORE } from '@/config/attendanceMarks';
import { attendanceScore, classForScore, getScoreDaily } from './attendanceScore';
import { DAY_MS, dateKey } from './dates';

const DAY_ONE = Date.parse('2024-02-27');
/**
 * Noon makes the code cut each instant down to its UTC day. Day 1 is 27 February and day 4 is 1
 * March, since 2024 is a leap year.
 */
const noonOf = (day: number) => DAY_ONE + (day - 0.5) * DAY_MS;

/** Days by their number, each attended with the points given. */
const attended = (points: Record<number, number>) =>
  Object.fromEntries(
    Object.entries(points).map(([day, scoreSecond]) => [
      dateKey(noonOf(Number(day))),
      { selectedColor: '#3CE0B4', scoreSecond },
    ]),
  );

test('an attended day gives its own points and two more', () => {
  expect(getScoreDaily()).toBe(2);
  // Text counts as a number: 100 * 1 + 0 + 2 = 102.
  expect(getScoreDaily({ scoreFirst: '1', scoreSecond: '' })).toBe(102);
  expect(getScoreDaily({ scoreFirst: 0, scoreSecond: 5 })).toBe(7);
});

// The first attended day only starts the count, so its own points are never added, and today isn't
// missed until it is over. With days 1 and 16 attended, 14 missed days give 100 - 42 + 2 = 60.
test.each([
  ['a user who has never attended has the first score', {}, 4, ATTENDANCE_START_SCORE],
  ['a missed day takes off three points', attended({ 1: 0 }), 3, 97],
  ['days are counted over the end of February', attended({ 1: 0, 2: 0, 4: 0 }), 4, 101],
  ['days are counted while clocks are set forward', attended({ 1: 0, 16: 0 }), 16, 60],
  // The user has 301 points on day 2, and eight missed days would take off 24.
  ['a score of 301 never falls below 300', attended({ 1: 0, 2: 199 }), 11, 300],
  ['a score of 298 can fall', attended({ 1: 0, 2: 196 }), 4, 295],
  ['a score of 402 never falls below 400', attended({ 1: 0, 2: 199, 3: 99 }), 11, 400],
  ['no score falls below 0', attended({ 1: 0 }), 60, 0],
])('%s', (_, days, today, score) => {
  expect(attendanceScore(days, noonOf(today))).toBe(score);
});

test('days marked as missed and days without a mark are not attended', () => {
  // The keys must stand oldest first, because the first attended one starts the count. That is day
  // 2, so its 50 points don't count, day 3 takes off 3, and day 4 is still open: 97.
  const days = {
    [dateKey(noonOf(1))]: { selectedColor: ATTENDANCE_COLOR_B },
    ...attended({ 2: 50 }),
    [dateKey(noonOf(3))]: { selectedColor: ATTENDANCE_COLOR_B },
    [dateKey(noonOf(4))]: {},
  };
  expect(attendanceScore(days, noonOf(4))).toBe(97);
});

test('a class is lost with the last point, and the next one begins at 300 points', () => {
  expect([0, 1, 299, 300].map(classForScore)).toEqual([0, 1, 1, 2]);
});
