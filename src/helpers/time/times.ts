import { utcOffset } from '@/platform/timeZone';

/** As the phone's own clock shows it: `2026-12-31 18:05` */
export const timeText = (instant: number): string =>
  new Date(instant + utcOffset(instant)).toISOString().slice(0, 16).replace('T', ' ');

/** The date on the phone's own calendar: `2026-12-31` */
export const dateText = (instant: number): string => timeText(instant).slice(0, 10);

/** The services write days as numbers: 20261231. */
export const dayText = (date: number): string =>
  String(date).replace(/^(\d{4})(\d{2})(\d{2})$/, '$1-$2-$3');
