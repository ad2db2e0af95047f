/*
 * Checks dayMap at a fixed noon, so the real date has no influence: attended days keep their
 * points, a missed day gets its own colour, and an empty record gives no days.
 */
import { ATTENDANCE_COLOR_A, ATTENDANCE_COLOR_B } from '@/config/attendanceMarks';
import { dayMap } from './attendance';

const NOON = Date.parse('2024-03-04T12:00:00Z');
const points = { scoreFirst: 0, scoreSecond: 2 };

test('lists every day since the first check-in, but today only once it is attended', () => {
  const attended = { '2024-03-01': points, '2024-03-03': points };
  const days = dayMap(attended, NOON);
  expect(Object.keys(days)).toEqual(['2024-03-01', '2024-03-02', '2024-03-03']);
  expect(days['2024-03-01']).toMatchObject({ ...points, selectedColor: ATTENDANCE_COLOR_A });
  expect(days['2024-03-02']?.selectedColor).toBe(ATTENDANCE_COLOR_B);
  // This day is attended but is not the first, so dayColor chooses its colour from the points.
  expect([ATTENDANCE_COLOR_A, ATTENDANCE_COLOR_B]).not.toContain(days['2024-03-03']?.selectedColor);

  expect(dayMap({ ...attended, '2024-03-04': points }, NOON)['2024-03-04']).toMatchObject(points);
  expect(dayMap({}, NOON)).toEqual({});
});
