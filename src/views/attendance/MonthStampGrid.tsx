/*
 * Shows the points of the recorded days on the same `MonthSheet` that the calendar uses, with a
 * stamp cell for each day in the record and a placeholder for the others. Unlike the calendar, it
 * limits the arrows to the months of the record.
 */
import { AppText } from '@/components/AppText';
import { EMPTY_MARK } from '@/config/textConstants';
import { AttendanceStampCell } from './AttendanceStampCell';
import type { Days } from './attendanceRecord';
import { calendarStyles, calendarTheme } from './calendarStyles';
import { MonthSheet } from './MonthSheet';
import { monthOf } from './months';

interface MonthStampGridProps {
  days: Days;
  month: string;
  onMonth: (month: string) => void;
}

/** The points of each day, a month at a time. */
export function MonthStampGrid({ days, month, onMonth }: MonthStampGridProps) {
  // The first and last keys become the limits, so `days` must be filled from the oldest date to
  // the newest. Without any days, both limits are the shown month and both arrows are disabled.
  const dates = Object.keys(days);
  return (
    <MonthSheet
      month={month}
      onMonth={onMonth}
      from={monthOf(dates[0] ?? month)}
      until={monthOf(dates.at(-1) ?? month)}
      theme={calendarTheme}
      style={calendarStyles.style}
      renderDay={(date) => {
        const day = days[date];
        if (!day) return <AppText tone="quiet">{EMPTY_MARK}</AppText>;
        return <AttendanceStampCell date={date} objDaily={day} />;
      }}
    />
  );
}
