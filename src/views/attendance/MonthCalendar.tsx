import { memo, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AttendanceDay } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import { fontWeight, motion, radius } from '@/config/theme';
import { MovingView } from '@/platform/MovingView';
import type { Motion } from '@/platform/motion';
import { type CalendarTheme, MonthSheet } from './MonthSheet';
import { currentMonth, yearAndMonth } from './months';

interface PressedDay {
  year: number;
  /** From 1. */
  month: number;
  day: number;
}

interface MonthCalendarProps {
  /** How days look, by their dates. */
  markedDates: Readonly<Record<string, AttendanceDay>>;
  theme: CalendarTheme;
  style?: StyleProp<ViewStyle>;
  onDayPress: (day: PressedDay) => void;
  onMonthChange: (month: Omit<PressedDay, 'day'>) => void;
}

/** Opens with the present month. All its days are days in UTC. */
export function MonthCalendar(props: MonthCalendarProps) {
  const { markedDates, theme, style, onDayPress, onMonthChange } = props;
  const [month, setMonth] = useState(currentMonth);
  const turnTo = (next: string) => {
    setMonth(next);
    onMonthChange(yearAndMonth(next));
  };
  return (
    <MonthSheet
      month={month}
      onMonth={turnTo}
      theme={theme}
      style={style}
      renderDay={(date) => {
        const day = Number(date.slice(8));
        return (
          <Pressable tabIndex={-1} onPress={() => onDayPress({ ...yearAndMonth(date), day })}>
            <Day key={date} day={day} mark={markedDates[date]} theme={theme} />
          </Pressable>
        );
      }}
    />
  );
}

interface DayProps {
  day: number;
  mark: AttendanceDay | undefined;
  theme: CalendarTheme;
}

const Day = memo(({ day, mark = {}, theme }: DayProps) => {
  const { selected, selectedColor = theme.selectedDayBackgroundColor, marked } = mark;
  // The disc of a day that is stamped while the user looks on grows.
  const [hadDot, setHadDot] = useState(false);
  if (marked && !hadDot) setHadDot(true);
  return (
    <View style={styles.day}>
      {selected && (
        <MovingView
          motion={hadDot ? GROW : undefined}
          style={[styles.disc, { backgroundColor: selectedColor }]}
        />
      )}
      <AppText
        style={{
          fontSize: theme.textDayFontSize,
          fontWeight: marked ? fontWeight.bold : theme.textDayFontWeight,
          color: theme.selectedDayTextColor,
        }}
      >
        {day}
      </AppText>
      {marked && <View style={[styles.dot, { backgroundColor: theme.dotColor }]} />}
    </View>
  );
});

const GROW: Motion = {
  steps: [{ from: { scale: 0 }, to: { scale: 1 }, ms: motion.slow, curve: [0, 0, 0.2, 1] }],
};

const DISC = 28;

const styles = StyleSheet.create({
  day: { width: 36, height: 32, alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    top: 2,
    start: 4,
    width: DISC,
    height: DISC,
    borderRadius: radius.full,
  },
  dot: { position: 'absolute', bottom: 1, width: 5, height: 5, borderRadius: radius.full },
});
