/*
 * Shows the attendance calendar and an open stamp whose advertisement reward is granted at once,
 * without any advertisement. Pressing for more points raises a local counter and opens the popup
 * that names the new total. The calendar runs on an empty set of days, and the shown month is held
 * by a hook that it shares with the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { AttendanceAdPopup } from '@/views/attendance/AttendanceAdPopup';
import { AttendanceCalendar } from '@/views/attendance/AttendanceCalendar';
import { AttendanceStamp } from '@/views/attendance/AttendanceStamp';
import { useShownMonth } from '@/views/attendance/useShownMonth';
import { Providers } from './Providers';

const nothing = () => {};
/**
 * Kept outside the component so that each render passes the same object to the calendar and the
 * same `days` to the month hook.
 */
const attendance = { days: {}, reload: nothing };

function Page() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [points, setPoints] = useState(0);
  const [isRewarded, setIsRewarded] = useState(false);
  const [month, turnTo] = useShownMonth(attendance.days);
  // Both updates land in one render, so the popup opens with the raised count: the first press
  // shows 1, the second 2.
  const watch = () => {
    setPoints(points + 1);
    setIsRewarded(true);
  };
  return (
    <View style={styles.page}>
      <ScreenBackground />
      <AttendanceCalendar attendance={attendance} month={month} onMonth={turnTo} />
      <AttendanceStamp state="open" onPress={nothing} adBonusScore showAdForScoreMore={watch} />
      <AttendanceAdPopup
        visible={isRewarded}
        setVisible={setIsRewarded}
        title={t('Notice')}
        message={`${t('successfully_one')} ${points} ${t('successfully_two')}`}
        confirmText={t('Ok')}
        confirmArgument={dispatch}
      />
    </View>
  );
}

/** More points for the attendance, which need an advertisement network. */
export default function Attendance() {
  return <Providers page={Page} />;
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 10 } });
