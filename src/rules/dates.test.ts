import { getDates } from './dates';

test.each([
  ['2024-02-28', '2024-03-01', ['2024-02-28', '2024-02-29', '2024-03-01']],
  ['2024-03-05T23:59:59Z', '2024-03-06T00:00:00Z', ['2024-03-05', '2024-03-06']],
  // Written in Seoul, where the day begins nine hours earlier.
  ['2024-03-05T08:00:00+09:00', '2024-03-05T10:00:00+09:00', ['2024-03-04', '2024-03-05']],
  ['2024-03-05', '2024-03-05', ['2024-03-05']],
  ['2024-03-06', '2024-03-05', []],
  ['no date', '2024-03-05', []],
])('from %s to %s, the UTC days are %j', (start, end, days) => {
  expect(getDates(start, end)).toEqual(days);
});
