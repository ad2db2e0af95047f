/*
 * The looks of the country picker: the box that opens it, the panel over the backdrop, its search
 * field, and the rows. Several sizes depend on each other and must be changed together.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { colors, controlSize, fontSize, radius, spacing } from '@/config/theme';

/**
 * Android draws its shadow from `elevation`, iOS from the other values.
 */
const shadow: ViewStyle = {
  shadowColor: colors.shadow,
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.3,
  shadowRadius: 2,
  elevation: 2,
};

/**
 * The panel is 450 high but may shrink where there is less room, and `overflow` clips the rows at
 * its round corners. Its lower margin of 40 lifts it by 20, as the overlay centres it together
 * with the margin. The search icon starts at 10 and is 20 wide, so the input begins at 30.
 * `innerIcon` and `flag` share the size 32 by 16.
 */
export const countryPickerStyles = StyleSheet.create({
  opener: { alignItems: 'stretch' },
  select: {
    minHeight: controlSize.input,
    justifyContent: 'center',
    paddingHorizontal: spacing.block,
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.line,
    backgroundColor: colors.raised,
  },
  selectText: { fontSize: fontSize.body },
  overlay: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.backdrop },
  panel: {
    height: 450,
    flexShrink: 1,
    // It lies a little above the middle.
    marginBottom: 40,
    borderWidth: 1,
    borderRadius: radius.window,
    borderColor: colors.line,
    backgroundColor: colors.card,
    overflow: 'hidden',
  },
  search: {
    minHeight: controlSize.touch,
    margin: spacing.block,
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.line,
    backgroundColor: colors.raised,
  },
  searchIcon: { position: 'absolute', start: 10, top: 11, width: 20, height: 20 },
  searchInput: {
    minHeight: controlSize.touch,
    marginStart: 30,
    paddingHorizontal: spacing.small,
    fontSize: fontSize.body,
    color: colors.text,
  },
  option: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  innerIcon: { ...shadow, width: 32, height: 16, marginEnd: spacing.medium },
  flag: { width: 32, height: 16 },
  optionText: { flex: 1, fontSize: fontSize.body },
  cancel: { borderTopWidth: 1, borderTopColor: colors.line },
  cancelText: { fontSize: fontSize.body, color: colors.action },
});
