import { useState } from 'react';
import { useVisibleInterval } from '@/components/useVisibleInterval';
import { serviceNow } from '@/helpers/time/serviceClock';
import { startOfDay } from '@/rules/dates';
import { useAppSelector } from '@/store';

const today = () => startOfDay(serviceNow());
const CHECK_MS = 3000;

/**
 * How many sections of 500 steps the user has claimed today, or undefined while that isn't known.
 * The count that the app holds may be of an earlier day.
 */
export function useClaimedSections(): number | undefined {
  const walk = useAppSelector((state) => state.userVelmoReducer.walkInfor);
  const [day, setDay] = useState(today);
  useVisibleInterval(() => setDay(today()), CHECK_MS);
  return walk && (walk.lastRewardTime >= day ? walk.dailyRewardCount : 0);
}
