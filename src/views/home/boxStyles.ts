import { StyleSheet } from 'react-native';
import { colors, spacing } from '@/config/theme';
import { cssBackground } from '@/platform/cssBackground';

/** The box at the foot of the home page, of which each kind of user has a different one. */
export const boxStyles = StyleSheet.create({
  box: {
    // On a low window the text scrolls instead of pushing the box out of it.
    flexShrink: 1,
    padding: 10,
    borderRadius: 20,
    overflow: 'hidden',
    ...cssBackground([`linear-gradient(165deg, ${colors.line} 0%, ${colors.card} 100%)`]),
  },
  line: { fontSize: 15, lineHeight: 20, marginBottom: spacing.hair, color: colors.quiet },
});
