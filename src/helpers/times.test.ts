import { dateText, timeText } from './times';

test.each([
  ['2027-01-01T02:05:00Z', '2026-12-31 18:05'],
  ['2026-07-01T06:59:59Z', '2026-06-30 23:59'],
  // The clocks of Los Angeles are set forward by an hour at this moment.
  ['2026-03-08T09:59:00Z', '2026-03-08 01:59'],
  ['2026-03-08T10:00:00Z', '2026-03-08 03:00'],
])('at %s a phone in Los Angeles shows %s', (instant, shown) => {
  expect(timeText(Date.parse(instant))).toBe(shown);
  expect(dateText(Date.parse(instant))).toBe(shown.slice(0, 10));
});
