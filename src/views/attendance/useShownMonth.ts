import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { Days } from './attendanceRecord';
import { currentMonth, monthOf } from './months';

/**
 * The month that the calendar and the stamps show: the present one, until the user turns to another. The next
 * visit to the page begins with the present one again.
 */
export function useShownMonth(days: Days): [month: string, turnTo: (month: string) => void] {
  const isFocused = useIsFocused();
  const begin = () => ({ isFocused, first: currentMonth(), turned: '' });
  const [visit, setVisit] = useState(begin);
  if (visit.isFocused !== isFocused) setVisit(begin);
  // The last day is today, also when the page has stayed open into a new month.
  const today = Object.keys(days).at(-1) ?? '';
  const present = today > visit.first ? monthOf(today) : visit.first;
  return [visit.turned || present, (turned) => setVisit({ ...visit, turned })];
}
