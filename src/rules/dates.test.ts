import { getDates } from './dates';
import { inEachTimeZone } from './testTimeZone';

inEachTimeZone(() => {
  test.each([
    ['2024-02-28', '2024-03-01', ['2024-02-28', '2024-02-29', '2024-03-01']],
    ['2024-03-05T23:59:59Z', '2024-03-06T00:00:00Z', ['2024-03-05', '2024-03-06']],
    // Written in Seoul, where the day begins nine hours earlier.
    ['2024-03-05T08:00:00+09:00', '2024-03-05T10:00:00+09:00', ['2024-03-04', '2024-03-05']],
    // On the second of these days the clocks of Los Angeles are set forward.
    ['2026-03-07', '2026-03-10', ['2026-03-07', '2026-03-08', '2026-03-09', '2026-03-10']],
    ['2024-03-05', '2024-03-05', ['2024-03-05']],
    ['2024-03-06', '2024-03-05', []],
    ['no date', '2024-03-05', []],
  ])('from %s to %s, the UTC days are %j', (start, end, days) => {
    expect(getDates(start, end)).toEqual(days);
  });
});
