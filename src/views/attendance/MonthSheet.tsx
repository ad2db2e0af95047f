import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import next from '@/static/images/attendance/next-month.png';
import previous from '@/static/images/attendance/previous-month.png';
import type { calendarTheme } from './calendarStyles';
import { calendarNames, isLongWeekday, laterMonth, titleOf, weeksOf } from './months';

export type CalendarTheme = typeof calendarTheme;

interface MonthSheetProps {
  month: string;
  /** Called with the month that an arrow leads to. */
  onMonth: (month: string) => void;
  /** The first and the last month to which the arrows lead. Without them there is no end. */
  from?: string;
  until?: string;
  renderDay: (date: string) => ReactNode;
  theme: CalendarTheme;
  style?: StyleProp<ViewStyle>;
}

/** A page of a calendar: the month's name between two arrows, and its weeks. */
export function MonthSheet({
  month,
  onMonth,
  from = '',
  until,
  renderDay,
  theme,
  style,
}: MonthSheetProps) {
  const { tag } = useTranslation();
  const { weekdays } = calendarNames(tag);
  const arrow = (source: typeof next, months: number, isEnd: boolean) => (
    <IconButton
      source={source}
      {...ARROW}
      mirrors
      label={titleOf(laterMonth(month, months), tag)}
      disabled={isEnd}
      onPress={() => onMonth(laterMonth(month, months))}
      style={isEnd && styles.end}
    />
  );
  const title = { fontSize: theme.textMonthFontSize, fontWeight: fontWeight.strong };
  // All of them in the same size, also where only one is long.
  const weekday = {
    fontSize: weekdays.some(isLongWeekday) ? fontSize.tiny : theme.textDayHeaderFontSize,
    color: theme.textSectionTitleColor,
  };
  return (
    <View style={[styles.sheet, { backgroundColor: theme.calendarBackground }, style]}>
      <View style={styles.head}>
        {arrow(previous, -1, month <= from)}
        <AppText accessibilityRole="header" style={title}>
          {titleOf(month, tag)}
        </AppText>
        {arrow(next, 1, until !== undefined && month >= until)}
      </View>
      <View style={styles.weekdays}>
        {COLUMNS.map((day) => (
          <AppText
            key={day}
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1.2}
            style={[styles.weekday, weekday]}
          >
            {weekdays[day]}
          </AppText>
        ))}
      </View>
      {weeksOf(month).map((week, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the weeks of a month never change places.
        <View key={at} style={styles.week}>
          {COLUMNS.map((day) => (
            <View key={day} style={styles.day}>
              {week[day] && renderDay(week[day])}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const COLUMNS = [0, 1, 2, 3, 4, 5, 6] as const;

const ARROW = { width: 10, height: 15 };

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: spacing.medium },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    paddingHorizontal: spacing.medium,
  },
  end: { opacity: 0.3 },
  // In Urdu, phones take some of the names from a font with higher lines.
  weekdays: { flexDirection: 'row', alignItems: 'baseline' },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, textAlign: 'center' },
  // As high for a day's number as for its stamp, so that nothing moves when the one takes the other's place.
  day: { flex: 1, height: 36, alignItems: 'center', justifyContent: 'center' },
});
