/*
 * Puts the attendance screen together from one record, which `useAttendance` supplies, and one
 * shown month, which `useShownMonth` derives from the record's days. Both views of the days
 * receive the same month and the same `turnTo`, so switching between them keeps the user's place.
 * The calendar view also offers the refresh button and the stamp that checks in, while the stamp
 * grid only shows points. A modal covers the page while the record reports that it is waiting.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { BottomFade } from '@/components/BottomFade';
import { IconButton } from '@/components/IconButton';
import { LoadingModal } from '@/components/LoadingModal';
import { HomeButton, PageBar } from '@/components/PageBar';
import { RefreshButton } from '@/components/RefreshButton';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useGoHome } from '@/components/useGoHome';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import type { Routes } from '@/config/routes';
import { fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import rulesIcon from '@/static/images/attendance/rules.png';
import { AttendanceCalendar } from './AttendanceCalendar';
import { AttendanceNote } from './AttendanceNote';
import { AttendanceStamp } from './AttendanceStamp';
import { MonthStampGrid } from './MonthStampGrid';
import { useAttendance } from './useAttendance';
import { useShownMonth } from './useShownMonth';
import { ViewSwitch } from './ViewSwitch';

/** The user's attendance score, and the days that it comes from. */
export default function AttendancePage({
  navigation,
}: NativeStackScreenProps<Routes, 'AttendanceHome'>) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const attendance = useAttendance();
  // Only the calendar has the button that checks in, so a new day begins with it.
  const [stampViewDay, setStampViewDay] = useState('');
  // The state keeps the day on which the grid was opened, not a flag. If it was opened on the 4th
  // and `today` turns to the 5th, the two differ and the calendar comes back without an effect or
  // a timer. The switch leaves the grid by storing an empty text.
  const isStampView = stampViewDay === attendance.today;
  const [month, turnTo] = useShownMonth(attendance.days);
  useHideToastOnLeave();
  const goHome = useGoHome();
  // The back key takes the same way as the home button. Returning true marks the key as handled,
  // as in React Native's `BackHandler`.
  useBackKey(() => {
    goHome();
    return true;
  });

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground />
      <PageBar
        start={<HomeButton onPress={goHome} />}
        end={
          <IconButton
            source={rulesIcon}
            width={30}
            height={30}
            label={t('Attendance_Score')}
            onPress={() => navigation.navigate('AttendanceRules')}
          />
        }
      />
      <View style={styles.record}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.scoreRow}>
            <AppText accessibilityRole="header" maxFontSizeMultiplier={1.3} style={styles.score}>
              {t('Attendance_Score')}: {attendance.score}
            </AppText>
            {!isStampView && (
              <RefreshButton
                label={t('spoken.refresh', { name: t('Attendance') })}
                cooldownSeconds={attendance.secondsToReload}
                onPress={attendance.reload}
              />
            )}
          </View>
          <ViewSwitch
            isStampView={isStampView}
            onPress={() => setStampViewDay(isStampView ? '' : attendance.today)}
          />
          {isStampView ? (
            <MonthStampGrid days={attendance.days} month={month} onMonth={turnTo} />
          ) : (
            <AttendanceCalendar attendance={attendance} month={month} onMonth={turnTo} />
          )}
          <AttendanceNote />
        </ScrollView>
        <BottomFade height={FADE} into="ground" />
      </View>
      {/* Outside of what scrolls, since a low phone would hide it. */}
      {!isStampView && (
        <AttendanceStamp
          state={attendance.stamp}
          failure={attendance.failure}
          onPress={attendance.checkIn}
        />
      )}
      <LoadingModal isLoading={attendance.isWaiting} />
    </View>
  );
}

/**
 * Used twice, as the height of the fade and as the padding under the scrolled content. They must
 * stay equal, so that the last line can be scrolled clear of the fade.
 */
const FADE = spacing.block;

/**
 * `record` may shrink but doesn't grow: it is as high as its content until the page gets too low,
 * and then it scrolls. The height left over goes to the stamp below it. `scoreRow` keeps at least
 * 30 when the refresh button is absent.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  record: { flexShrink: 1 },
  content: { paddingHorizontal: spacing.side, paddingBottom: FADE },
  scoreRow: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 30,
    marginBottom: 20,
    gap: spacing.small,
  },
  score: { flex: 1, fontSize: 20, fontWeight: fontWeight.strong },
});
