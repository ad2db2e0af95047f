import { ONE_DAY_TIMESTAMP } from '@/config/generalConstants';

/** Days are UTC days, so that app and services agree on them wherever the phone is. */

export const DAY_MS = ONE_DAY_TIMESTAMP;
export const HOUR_MS = DAY_MS / 24;

export const startOfDay = (instant: number): number => instant - (instant % DAY_MS);

/** `YYYY-MM-DD` */
export const dateKey = (instant: number): string => new Date(instant).toISOString().slice(0, 10);

/** One key for each day from start to end, both included. */
export function getDates(
  startDate: Date | number | string,
  endDate: Date | number | string,
): string[] {
  const last = new Date(endDate).getTime();
  const keys: string[] = [];
  for (let day = startOfDay(new Date(startDate).getTime()); day <= last; day += DAY_MS) {
    keys.push(dateKey(day));
  }
  return keys;
}
