import { LANGUAGE_CODES, type LanguageCode, languageTag } from '@/config/languages';
import { inEachTimeZone } from '@/rules/testTimeZone';
import { calendarNames, currentMonth, laterMonth, titleOf, weeksOf } from './months';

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
    ['en', ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']],
    ['th', ['อา', 'จ', 'อ', 'พ', 'พฤ', 'ศ', 'ส']],
    ['fa', ['ی', 'د', 'س', 'چ', 'پ', 'ج', 'ش']],
    ['hi', ['रवि', 'सोम', 'मंगल', 'बुध', 'गुरु', 'शुक्र', 'शनि']],
    // "Thứ 2" would reach into the next column.
    ['vi', ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7']],
    // Its single letters would be English ones.
    ['ur', ['اتوار', 'پیر', 'منگل', 'بدھ', 'جمعرات', 'جمعہ', 'ہفتہ']],
  ])('%s has names of its own for days', (tag, weekdays) => {
    expect(calendarNames(tag).weekdays).toEqual(weekdays);
  });
});

const TITLES: Record<LanguageCode, string> = {
  ar: 'سبتمبر 2026',
  de: 'September 2026',
  en: 'September 2026',
  es: 'septiembre de 2026',
  fa: 'سپتامبر 2026',
  fr: 'septembre 2026',
  hi: 'सितंबर 2026',
  id: 'September 2026',
  ja: '2026年9月',
  ko: '2026년 9월',
  my: '2026 စက်တင်ဘာ',
  ne: '2026 सेप्टेम्बर',
  pt: 'setembro de 2026',
  ru: 'сентябрь 2026 г.',
  th: 'กันยายน 2026',
  tl: 'Setyembre 2026',
  tr: 'Eylül 2026',
  ur: 'ستمبر 2026',
  vi: 'Tháng 9 năm 2026',
  zh: '2026年9月',
  zh_TW: '2026年9月',
};

test('a month has the title that is usual in each language, also on a phone', () => {
  const { DateTimeFormat } = Intl;
  // Phones write a language that they don't know in their own one, and pass over a calendar that they don't know.
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation((tag, options) => {
    const known = String(tag).replace(/^tl\b/, 'de').replace('-ca-gregory', '');
    return new DateTimeFormat(known, options);
  });
  const titles = LANGUAGE_CODES.map((code) => [code, titleOf('2026-09-01', languageTag(code))]);
  expect(Object.fromEntries(titles)).toEqual(TITLES);
});
