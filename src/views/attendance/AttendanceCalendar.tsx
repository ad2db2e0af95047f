/*
 * Shows the checked-in days by handing the attendance record's `days` to `MonthCalendar` as its
 * marks. The month itself belongs to the caller, so turning a page goes out through `onMonth`.
 */
import { type ComponentProps, useRef } from 'react';
import { password_reload } from '@/config/attendanceMarks';
import { calendarStyles, calendarTheme } from './calendarStyles';
import { MonthCalendar } from './MonthCalendar';
import type { Attendance } from './useAttendance';

interface AttendanceCalendarProps {
  attendance: Pick<Attendance, 'days' | 'reload'>;
  month: string;
  onMonth: (month: string) => void;
}

/** The days on which the user has checked in. */
export function AttendanceCalendar({ attendance, month, onMonth }: AttendanceCalendarProps) {
  const pressed = useRef<number[]>([]);
  const pressDay: ComponentProps<typeof MonthCalendar>['onDayPress'] = ({ day }) => {
    // Presses are gathered in groups of three and the list empties after the third, matching or
    // not. Days 4, 5 and 6 give the text `[4,5,6]`, so the constant has to be written without
    // spaces to match.
    const sequence = [...pressed.current, day];
    if (JSON.stringify(sequence) === password_reload) attendance.reload();
    pressed.current = sequence.length < 3 ? sequence : [];
  };

  return (
    <MonthCalendar
      month={month}
      onMonth={onMonth}
      markedDates={attendance.days}
      theme={calendarTheme}
      style={calendarStyles.style}
      onDayPress={pressDay}
    />
  );
}
