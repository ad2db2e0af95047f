/*
 * Centres a title and a hint in the space that its parent gives it, in the theme's colours and
 * fonts. The `alert` role marks the text as something that screen readers should announce.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fontFamily, fontSize, fontWeight, spacing } from '@/config/theme';

/** Stands in the page while the app doesn't run there. */
export const PageNotice = ({ title, hint }: { title: string; hint: string }) => (
  <View accessibilityRole="alert" style={styles.page}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.hint}>{hint}</Text>
  </View>
);

/**
 * `flex: 1` shares out the parent's height, so the notice is centred on the whole page only if its
 * parent fills it.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.small,
    padding: spacing.side,
    backgroundColor: colors.ground,
  },
  title: {
    fontFamily,
    fontSize: fontSize.heading,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
    color: colors.text,
  },
  hint: { fontFamily, fontSize: fontSize.small, textAlign: 'center', color: colors.quiet },
});
