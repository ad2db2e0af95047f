import { DAYS_PER_WEEK } from '@/config/generalConstants';
import { DAY_MS, dateKey, getDates } from '@/rules/dates';

/** A month is written as its first day: `2026-12-01`. Like all days of the attendance it is one in UTC. */

/** The calendar and the digits of the rest of the app, also where another language has its own. */
const namer = (tag: string, names: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(`${tag}-u-ca-gregory-nu-latn`, { ...names, timeZone: 'UTC' });

/** Whether the name is wider than a column of days, unless its letters are small. Accents take no width. */
export const isLongWeekday = (name: string): boolean => name.replace(/\p{M}/gu, '').length > 4;

const hasLatinLetters = (names: readonly string[]) => /[a-z]/i.test(names.join());

const SOME_WEEK = ['2023-01-01', '2023-01-07'] as const;

/**
 * From Sunday to Saturday, by single letters where the short names are still long. Urdu has no single letters:
 * phones would give the English ones.
 */
export function weekdaysOf(tag: string): string[] {
  const write = (weekday: 'short' | 'narrow') => {
    const { format } = namer(tag, { weekday });
    return getDates(...SOME_WEEK).map((date) => format(Date.parse(date)));
  };
  const names = write('short');
  if (!names.some(isLongWeekday)) return names;
  const letters = write('narrow');
  return hasLatinLetters(letters) === hasLatinLetters(names) ? letters : names;
}

export const monthOf = (date: string): string => `${date.slice(0, 7)}-01`;

export const currentMonth = (): string => monthOf(dateKey(Date.now()));

export const yearAndMonth = (month: string): { year: number; month: number } => ({
  year: Number(month.slice(0, 4)),
  month: Number(month.slice(5, 7)),
});

export const titleOf = (date: string, tag: string): string =>
  namer(tag, { month: 'long', year: 'numeric' }).format(Date.parse(date));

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
