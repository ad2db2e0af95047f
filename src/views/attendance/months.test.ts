import { inEachTimeZone } from '@/rules/testTimeZone';
import { currentMonth, laterMonth, titleOf, weekdaysOf, weeksOf } from './months';

inEachTimeZone(() => {
  test.each([
    ['2024-02-01', 29, 4, 5],
    // It begins on a Sunday and fills four weeks.
    ['2026-02-01', 28, 0, 4],
    ['2026-08-01', 31, 6, 6],
    // In this one the clocks of Los Angeles are set back.
    ['2026-11-01', 30, 0, 5],
    ['2026-12-01', 31, 2, 5],
  ])('%s has %i days, %i gaps before them, and %i weeks', (month, days, gaps, weeks) => {
    const table = weeksOf(month);
    expect(table).toHaveLength(weeks);
    expect(table.every((week) => week.length === 7)).toBe(true);
    const cells = table.flat();
    expect(cells.findIndex(Boolean)).toBe(gaps);
    const dates = cells.filter((date) => date !== undefined);
    expect(new Set(dates).size).toBe(days);
    expect(dates[0]).toBe(month);
    expect(dates.at(-1)).toBe(`${month.slice(0, 8)}${days}`);
  });

  test.each([
    ['2026-12-31T23:59:59.999Z', '2026-12-01'],
    ['2027-01-01T00:00:00Z', '2027-01-01'],
  ])('at %s the month is %s', (time, month) => {
    jest.spyOn(Date, 'now').mockReturnValue(Date.parse(time));
    expect(currentMonth()).toBe(month);
  });

  test('months follow each other over the end of a year', () => {
    expect(laterMonth('2026-12-01', 1)).toBe('2027-01-01');
    expect(laterMonth('2027-01-01', -1)).toBe('2026-12-01');
  });

  test.each([
    ['en', 'September 2026', ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']],
    // These two would count the years and write the digits in their own way.
    ['th', 'กันยายน 2026', ['อา', 'จ', 'อ', 'พ', 'พฤ', 'ศ', 'ส']],
    ['fa', 'سپتامبر 2026', ['ی', 'د', 'س', 'چ', 'پ', 'ج', 'ش']],
    ['hi', 'सितंबर 2026', ['रवि', 'सोम', 'मंगल', 'बुध', 'गुरु', 'शुक्र', 'शनि']],
    // "Thứ 2" would reach into the next column.
    ['vi', 'tháng 9 năm 2026', ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7']],
    // Its single letters would be English ones.
    ['ur', 'ستمبر 2026', ['اتوار', 'پیر', 'منگل', 'بدھ', 'جمعرات', 'جمعہ', 'ہفتہ']],
  ])('%s has names of its own for months and days', (tag, title, weekdays) => {
    expect(titleOf('2026-09-01', tag)).toBe(title);
    expect(weekdaysOf(tag)).toEqual(weekdays);
  });
});
