import { useState } from 'react';
import { checkInDay } from '@/helpers/time/checkInDay';
import { useVisibleInterval } from './useVisibleInterval';

const CHECK_MS = 10_000;

/** The day for which users can check in. A page that stays open, or to which they come back, turns to the next. */
export function useCheckInDay(): string {
  const [day, setDay] = useState(checkInDay);
  useVisibleInterval(() => setDay(checkInDay()), CHECK_MS);
  return day;
}
