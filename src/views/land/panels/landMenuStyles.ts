import { StyleSheet } from 'react-native';
import { MARKER_SIZES } from '@/config/landMapConstants';
import { colors, fontSize, fontWeight, radius, spacing } from '@/config/theme';

const BUTTON = MARKER_SIZES.medium;
const EDGE = 10;

export const landMenuStyles = StyleSheet.create({
  // The labels are wider than the column of buttons, and the map beside them can still be pressed.
  container: { position: 'absolute', top: EDGE, end: EDGE, alignItems: 'flex-end' },
  menuView: { width: BUTTON, height: BUTTON },
  /** The picture has an edge of its own around its disc. */
  menuImg: { width: BUTTON + 10, height: BUTTON + 10 },
  menuItem: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.small,
    marginVertical: spacing.medium,
  },
  // On a plate, since the map below has names and numbers of its own.
  itemText: {
    paddingHorizontal: spacing.medium,
    paddingVertical: 6,
    borderRadius: radius.card,
    overflow: 'hidden',
    fontSize: fontSize.small,
    fontWeight: fontWeight.strong,
    backgroundColor: colors.card,
  },
  itemIconView: {
    width: BUTTON,
    height: BUTTON,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.line,
  },
  itemIcon: { width: 30, height: 35, resizeMode: 'contain' },
});
