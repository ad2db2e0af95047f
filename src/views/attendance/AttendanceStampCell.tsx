import { StyleSheet, View } from 'react-native';
import type { AttendanceDay } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import {
  ATTENDANCE_START_SCORE,
  ATTENDANCE_NUMBER_B as MISSED_DAY,
  ATTENDANCE_COLOR_B as PENALTY_COLOR,
  ATTENDANCE_COLOR_A as START_COLOR,
} from '@/config/attendanceMarks';
import { EMPTY_MARK } from '@/config/textConstants';
import { colors, fontSize } from '@/config/theme';
import { getScoreDaily } from '@/rules/attendanceScore';

function pointsOf(day: AttendanceDay): string | number {
  if (!day.selectedColor) return EMPTY_MARK;
  if (day.selectedColor === START_COLOR) return ATTENDANCE_START_SCORE;
  return day.selectedColor === PENALTY_COLOR ? -MISSED_DAY : getScoreDaily(day);
}

/** A day with the points that it has brought or cost. */
export const AttendanceStampCell = ({ objDaily }: { objDaily: AttendanceDay }) => (
  <View style={[styles.disc, { backgroundColor: objDaily.selectedColor || colors.raised }]}>
    <AppText style={styles.points}>{pointsOf(objDaily)}</AppText>
  </View>
);

const styles = StyleSheet.create({
  disc: {
    width: 33,
    height: 33,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
  },
  points: { fontSize: fontSize.small },
});
