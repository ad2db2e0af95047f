/*
 * Fills the pages of `MonthSheet` with days that can be pressed and are marked by colour or dot.
 * The sheet decides which dates to show and calls back for each one, and the date then picks its
 * mark from `markedDates`. A press goes back to the caller as numbers for year, month and day.
 * Each day remembers its dot by itself, in order to animate the moment when a disc replaces it.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AttendanceDay } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import { fontWeight, motion } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import type { Motion } from '@/platform/motion';
import { dayLabel } from './dayPoints';
import { type CalendarTheme, MonthSheet } from './MonthSheet';
import { yearAndMonth } from './months';

interface PressedDay {
  year: number;
  /** From 1. */
  month: number;
  day: number;
}

interface MonthCalendarProps {
  month: string;
  onMonth: (month: string) => void;
  /** How days look, by their dates. */
  markedDates: Readonly<Record<string, AttendanceDay>>;
  theme: CalendarTheme;
  style?: StyleProp<ViewStyle>;
  onDayPress: (day: PressedDay) => void;
}

/** The days of a month. All of them are days in UTC. */
export function MonthCalendar(props: MonthCalendarProps) {
  const { month, onMonth, markedDates, theme, style, onDayPress } = props;
  return (
    <MonthSheet
      month={month}
      onMonth={onMonth}
      theme={theme}
      style={style}
      renderDay={(date) => (
        <Day date={date} mark={markedDates[date]} theme={theme} onPress={onDayPress} />
      )}
    />
  );
}

interface DayProps {
  date: string;
  mark: AttendanceDay | undefined;
  theme: CalendarTheme;
  onPress: MonthCalendarProps['onDayPress'];
}

/**
 * A date without an entry in `markedDates` gets an empty mark, so it shows only its number and can
 * still be pressed.
 */
function Day({ date, mark = {}, theme, onPress }: DayProps) {
  const { t } = useTranslation();
  const { selected, selectedColor = theme.selectedDayBackgroundColor, marked } = mark;
  // Cut from the text, so no time zone can shift it: `2024-05-07` gives `07`, then 7.
  const day = Number(date.slice(8));
  // The disc grows if it takes the place of a dot, since then the user has just checked in.
  const [dotted, setDotted] = useState<string>();
  // Remembers the date on which this cell has shown a dot. Once the mark of that date loses its
  // dot, `dotted` still equals `date`, so `grows` stays true and the disc is animated. The sheet
  // reuses its cells when the month turns; the date then differs, and the memory is cleared unless
  // the new day has a dot too. Setting state during rendering ends after one repeat, because both
  // values are equal by then.
  const nowDotted = marked || dotted === date ? date : undefined;
  if (nowDotted !== dotted) setDotted(nowDotted);
  const grows = nowDotted !== undefined;
  // Coloured only for a selected day. A growing disc is a view of its own, and the cell stays
  // without the colour meanwhile, since a full-size background would hide the growth.
  const disc = selected && { backgroundColor: selectedColor };
  return (
    <View style={[styles.day, !grows && disc]}>
      {selected && grows && <AnimatedView motion={GROW} style={[styles.newDisc, disc]} />}
      <AppText
        accessibilityRole="image"
        accessibilityLabel={dayLabel(date, mark, t)}
        maxFontSizeMultiplier={1.2}
        numberOfLines={1}
        onPress={() => onPress({ ...yearAndMonth(date), day })}
        style={[
          styles.number,
          {
            fontSize: theme.textDayFontSize,
            fontWeight: marked ? fontWeight.bold : theme.textDayFontWeight,
            color: theme.selectedDayTextColor,
          },
        ]}
      >
        {day}
      </AppText>
      {marked && <View style={[styles.dot, { backgroundColor: theme.dotColor }]} />}
    </View>
  );
}

/**
 * Only the scale changes, so the number, which is drawn after the disc, keeps its size and place.
 */
const GROW: Motion = {
  steps: [{ from: { scale: 0 }, to: { scale: 1 }, ms: motion.slow, easing: [0, 0, 0.2, 1] }],
};

/**
 * Also serves as the corner radius, which is more than half the side and so makes a circle.
 */
const DISC = 28;

const styles = StyleSheet.create({
  day: {
    width: DISC,
    height: DISC,
    justifyContent: 'center',
    borderRadius: DISC,
  },
  newDisc: { ...StyleSheet.absoluteFill, borderRadius: DISC },
  // The days aren't buttons for the eye.
  number: { textAlign: 'center', cursor: 'auto' },
  dot: {
    position: 'absolute',
    bottom: -1,
    width: 5,
    height: 5,
    alignSelf: 'center',
    borderRadius: DISC,
  },
});
