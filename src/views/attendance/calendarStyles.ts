import { StyleSheet } from 'react-native';
import { colors, fontWeight, spacing } from '@/config/theme';

export const calendarStyles = StyleSheet.create({
  style: {
    borderRadius: 15,
    borderWidth: 0,
    borderColor: colors.line,
    elevation: 0,
    paddingBottom: spacing.medium,
  },
});

export const calendarTheme = {
  backgroundColor: colors.card,
  calendarBackground: colors.card,
  textSectionTitleColor: colors.quiet,
  textSectionTitleDisabledColor: colors.disabled,
  selectedDayBackgroundColor: colors.raised,
  selectedDayTextColor: colors.text,
  // Hides the days that can't be chosen: they have the colour of the background.
  textDisabledColor: colors.card,
  dotColor: colors.action,
  selectedDotColor: colors.onAction,
  arrowColor: colors.text,
  disabledArrowColor: colors.disabled,
  indicatorColor: colors.text,
  textDayFontWeight: fontWeight.regular,
  textDayFontSize: 16,
  textMonthFontSize: 16,
  textDayHeaderFontSize: 16,
} as const;
