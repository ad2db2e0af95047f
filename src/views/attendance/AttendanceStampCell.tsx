/*
 * Draws one day of the stamp grid as a coloured disc with its points inside. `dayPoints` supplies
 * both the visible number and the spoken label, and the disc is a single element for screen
 * readers, so the bare number isn't read separately.
 */
import { StyleSheet, View } from 'react-native';
import type { AttendanceDay } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import { colors, fontSize, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { dayLabel, pointsOf } from './dayPoints';

interface AttendanceStampCellProps {
  date: string;
  objDaily: AttendanceDay;
}

/** A day with the points that it has brought or cost. */
export function AttendanceStampCell({ date, objDaily }: AttendanceStampCellProps) {
  const { t } = useTranslation();
  // With `||`, an empty colour falls back to the raised one just as a missing colour does.
  const backgroundColor = objDaily.selectedColor || colors.raised;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={dayLabel(date, objDaily, t)}
      style={[styles.disc, { backgroundColor }]}
    >
      <AppText maxFontSizeMultiplier={1.2} style={styles.points}>
        {pointsOf(objDaily)}
      </AppText>
    </View>
  );
}

/**
 * The disc's 33 must fit into the day cells of `MonthSheet`, which are 36 high.
 */
const styles = StyleSheet.create({
  disc: {
    width: 33,
    height: 33,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  points: { fontSize: fontSize.small },
});
