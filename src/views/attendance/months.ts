import { DAYS_PER_WEEK } from '@/config/generalConstants';
import { sharedNow } from '@/helpers/time/serviceClock';
import { DAY_MS, dateKey, getDates } from '@/rules/dates';

/** A month is written as its first day: `2026-12-01`. Like all days of the attendance it is one in UTC. */

/** Whether the name is wider than a column of days, unless its letters are small. Accents take no width. */
export const isLongWeekday = (name: string): boolean => name.replace(/\p{M}/gu, '').length > 4;

const hasLatinLetters = (names: readonly string[]) => /[a-z]/i.test(names.join());

const SOME_WEEK = getDates('2023-01-01', '2023-01-07');
const SOME_YEAR = Array.from({ length: 12 }, (_, month) => dateKey(Date.UTC(2023, month)));

/**
 * Asked for Gregorian names, phones take the calendar that is usual in the language: the Persian one, for example.
 * The Buddhist calendar has the same months and days, and they do know it. Only its years are others.
 */
function namesOf(tag: string, dates: readonly string[], form: Intl.DateTimeFormatOptions) {
  const options = { ...form, timeZone: 'UTC' };
  const { format } = new Intl.DateTimeFormat(`${tag}-u-ca-buddhist-nu-latn`, options);
  return dates.map((date) => format(Date.parse(date)));
}

/**
 * From Sunday to Saturday, by single letters where the short names are still long. Urdu has no single letters:
 * phones would give the English ones.
 */
function weekdaysOf(tag: string): string[] {
  const names = namesOf(tag, SOME_WEEK, { weekday: 'short' });
  if (!names.some(isLongWeekday)) return names;
  const letters = namesOf(tag, SOME_WEEK, { weekday: 'narrow' });
  return hasLatinLetters(letters) === hasLatinLetters(names) ? letters : names;
}

const findNames = (tag: string) => ({
  months: namesOf(tag, SOME_YEAR, { month: 'long' }),
  weekdays: weekdaysOf(tag),
});

const known = new Map<string, ReturnType<typeof findNames>>();

/** Each language's names are looked up once, since that takes a phone some time. */
export function calendarNames(tag: string): ReturnType<typeof findNames> {
  const names = known.get(tag) ?? findNames(tag);
  known.set(tag, names);
  return names;
}

export const monthOf = (date: string): string => `${date.slice(0, 7)}-01`;

export const currentMonth = (): string => monthOf(dateKey(sharedNow()));

export const yearAndMonth = (month: string): { year: number; month: number } => ({
  year: Number(month.slice(0, 4)),
  month: Number(month.slice(5, 7)),
});

type Title = (year: number, name: string, month: number) => string;

const yearFirst: Title = (year, name) => `${year} ${name}`;
const withDe: Title = (year, name) => `${name} de ${year}`;
const inChineseSigns: Title = (year, _, month) => `${year}年${month}月`;

/** How languages write a month with its year. The others write "September 2026". */
const TITLES: Readonly<Record<string, Title>> = {
  es: withDe,
  ja: inChineseSigns,
  ko: (year, _, month) => `${year}년 ${month}월`,
  my: yearFirst,
  ne: yearFirst,
  pt: withDe,
  ru: (year, name) => `${name} ${year} г.`,
  vi: (year, name) => `${name} năm ${year}`,
  'zh-Hans': inChineseSigns,
  'zh-Hant': inChineseSigns,
};

export function titleOf(date: string, tag: string): string {
  const { year, month } = yearAndMonth(date);
  const name = calendarNames(tag).months[month - 1] ?? '';
  return TITLES[tag]?.(year, name, month) ?? `${name} ${year}`;
}

/** The month that lies this many months later. */
export function laterMonth(date: string, months: number): string {
  const { year, month } = yearAndMonth(date);
  return dateKey(Date.UTC(year, month - 1 + months));
}

/** The weeks from Sunday to Saturday. Before the first day and after the last one they have gaps. */
export function weeksOf(month: string): (string | undefined)[][] {
  const gaps = Array<undefined>(new Date(month).getUTCDay()).fill(undefined);
  const days = [...gaps, ...getDates(month, Date.parse(laterMonth(month, 1)) - DAY_MS)];
  return Array.from({ length: Math.ceil(days.length / DAYS_PER_WEEK) }, (_, week) =>
    Array.from({ length: DAYS_PER_WEEK }, (_, day) => days[week * DAYS_PER_WEEK + day]),
  );
}
