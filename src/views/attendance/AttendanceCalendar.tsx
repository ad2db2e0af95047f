import { type ComponentProps, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { password_reload } from '@/config/attendanceMarks';
import { useTranslation } from '@/locales/useTranslation';
import adStamp from '@/static/images/attendance/stamp-with-ad.png';
import { AttendanceNote } from './AttendanceNote';
import { AttendanceStamp } from './AttendanceStamp';
import { calendarStyles, calendarTheme } from './calendarStyles';
import { MonthCalendar } from './MonthCalendar';
import type { Attendance } from './useAttendance';

interface AttendanceCalendarProps {
  attendance: Pick<Attendance, 'days' | 'stamp' | 'failure' | 'checkIn' | 'reload'>;
  month: string;
  onMonth: (month: string) => void;
  /** Offers an advertisement for more points, beside the open stamp. */
  adBonusScore?: boolean;
  showAdForScoreMore?: () => void;
}

/** The days on which the user has checked in, and the stamp for today. */
export function AttendanceCalendar(props: AttendanceCalendarProps) {
  const { attendance, month, onMonth, adBonusScore = false, showAdForScoreMore } = props;
  const { days, stamp, failure, checkIn, reload } = attendance;
  const { t } = useTranslation();
  const pressed = useRef<number[]>([]);
  const pressDay: ComponentProps<typeof MonthCalendar>['onDayPress'] = ({ day }) => {
    const sequence = [...pressed.current, day];
    if (JSON.stringify(sequence) === password_reload) reload();
    pressed.current = sequence.length < 3 ? sequence : [];
  };

  return (
    <View style={styles.view}>
      <MonthCalendar
        month={month}
        onMonth={onMonth}
        markedDates={days}
        theme={calendarTheme}
        style={calendarStyles.style}
        onDayPress={pressDay}
      />
      <AttendanceNote />
      <AttendanceStamp state={stamp} failure={failure} onPress={checkIn} />
      {adBonusScore && stamp === 'open' && (
        <PressArea
          accessibilityLabel={t('watch-btn-text')}
          onPress={showAdForScoreMore}
          style={styles.adStamp}
        >
          <Image source={adStamp} style={styles.adPicture} />
        </PressArea>
      )}
    </View>
  );
}

const ABOVE_TABS = 26;

const styles = StyleSheet.create({
  view: { flexGrow: 1, paddingBottom: ABOVE_TABS },
  adStamp: { position: 'absolute', bottom: ABOVE_TABS, end: '5%' },
  adPicture: { width: 75, height: 75 },
});
