import { StyleSheet } from 'react-native';
import { MARKER_SIZES } from '@/config/landMapConstants';
import { colors, radius } from '@/config/theme';

/** The distance of the map's buttons from its edges. */
export const EDGE = 10;

const { medium } = MARKER_SIZES;

export const buttonStyles = StyleSheet.create({
  small: {
    minWidth: 40,
    width: 40,
    minHeight: 40,
    height: 40,
    borderRadius: radius.full,
    backgroundColor: colors.line,
  },
  medium: {
    width: medium,
    height: medium,
    borderRadius: radius.full,
    backgroundColor: colors.line,
  },
});
