import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { Days } from './attendanceRecord';
import { currentMonth, monthOf } from './months';

/**
 * The month that the calendar and the stamps show. Each visit to the page begins with the present month, and
 * so does each new month while the page is open.
 */
export function useShownMonth(days: Days): [month: string, turnTo: (month: string) => void] {
  const isFocused = useIsFocused();
  // The last one is today. Reading the clock here would give the time of the first drawing for ever.
  const today = Object.keys(days).at(-1);
  const visit = `${isFocused} ${today && monthOf(today)}`;
  const begin = () => ({ visit, month: currentMonth() });
  const [shown, setShown] = useState(begin);
  if (shown.visit !== visit) setShown(begin);
  return [shown.month, (month) => setShown({ visit, month })];
}
