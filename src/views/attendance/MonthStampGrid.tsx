import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { EMPTY_MARK } from '@/config/textConstants';
import { AttendanceStampCell } from './AttendanceStampCell';
import type { Days } from './attendanceRecord';
import { calendarStyles, calendarTheme } from './calendarStyles';
import { MonthSheet } from './MonthSheet';
import { monthOf } from './months';
import { keepShownMonth, readShownMonth } from './shownMonth';

/** The points of each day, a month at a time. */
export function MonthStampGrid({ days }: { days: Days }) {
  const [month, setMonth] = useState<string>();
  useEffect(() => {
    readShownMonth().then(setMonth);
  }, []);
  if (!month) return null;

  const turnTo = (next: string) => {
    setMonth(next);
    keepShownMonth(next);
  };
  const dates = Object.keys(days);
  return (
    <MonthSheet
      month={month}
      onMonth={turnTo}
      from={monthOf(dates[0] ?? month)}
      until={monthOf(dates.at(-1) ?? month)}
      theme={calendarTheme}
      style={calendarStyles.style}
      renderDay={(date) => {
        const day = days[date];
        return (
          <View style={styles.day}>
            {day ? (
              <AttendanceStampCell date={date} objDaily={day} />
            ) : (
              <AppText tone="quiet">{EMPTY_MARK}</AppText>
            )}
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  day: { height: 38, alignItems: 'center', justifyContent: 'center' },
});
