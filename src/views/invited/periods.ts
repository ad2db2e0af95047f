import type { Accrual } from '@/api/contract/records';
import { FIRST_HALF_LIFE } from '@/config/generalConstants';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { formatNumber } from '@/helpers/numbers';
import { DAY_MS, HOUR_MS } from '@/rules/dates';

const SECOND_HALF_LIFE = FIRST_HALF_LIFE + 365 * DAY_MS;

/** What an invited user creates in a day of each period, and the part of it that the witness gets. */
const PERIODS = [
  { from: 0, until: FIRST_HALF_LIFE, dailyKova: 12 },
  { from: FIRST_HALF_LIFE, until: SECOND_HALF_LIFE, dailyKova: 6 },
  { from: SECOND_HALF_LIFE, until: Number.POSITIVE_INFINITY, dailyKova: 6 },
] as const;
export const WITNESS_PERCENT = 80;

type Period = (typeof PERIODS)[number];

/** The whole hours of the period in which this user has earned coin. */
function hoursIn({ from, until }: Period, span: Accrual, now: number): number {
  const end = Math.min(span.end ?? now, until, now);
  return Math.max(Math.floor((end - Math.max(span.start, from)) / HOUR_MS), 0);
}

interface PeriodLine {
  /** The start of the period, in ms. */
  from: number;
  days: string;
  rate: string;
}

/** One line for each period in which this user has earned coin. */
export const periodLines = (span: Accrual, now: number): PeriodLine[] =>
  PERIODS.flatMap((period) => {
    const days = formatNumber(hoursIn(period, span, now) / 24, 2);
    return days ? [{ from: period.from, days, rate: `${period.dailyKova}${KOVA_SIGN}` }] : [];
  });
