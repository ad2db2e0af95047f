import { StyleSheet } from 'react-native';
import { MARKER_SIZES } from '@/config/landMapConstants';
import { colors, fontWeight, radius } from '@/config/theme';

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
    justifyContent: 'flex-end',
    gap: 5,
    marginVertical: 10,
  },
  itemText: {
    fontSize: 20,
    fontWeight: fontWeight.strong,
    textShadowColor: colors.shadow,
    textShadowOffset: { width: -2, height: 2 },
    textShadowRadius: 10,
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
