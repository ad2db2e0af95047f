import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { BottomFade } from '@/components/BottomFade';
import { markRoomAbove } from '@/components/markRoom';
import { colors, spacing } from '@/config/theme';
import { cssBackground } from '@/platform/cssBackground';

interface HomeBoxProps {
  /** Where the phone enlarges texts, the box grows with them. */
  height: number;
  /** The texts, which scroll where they need more room. */
  children: ReactNode;
  /** The buttons below the texts. */
  footer: ReactNode;
  /** A button beside the first text. */
  corner?: ReactNode;
}

/** The box at the foot of the home page, of which each kind of user has a different one. */
export function HomeBox({ height, children, footer, corner }: HomeBoxProps) {
  const { fontScale } = useWindowDimensions();
  const enlarged = Math.min(height * Math.max(fontScale, 1), MAX_HEIGHT);
  return (
    <View style={[styles.box, { height: enlarged }]}>
      <View style={styles.texts}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
        <BottomFade height={FADE} into="card" />
      </View>
      <View style={styles.footer}>{footer}</View>
      {corner && <View style={styles.corner}>{corner}</View>}
    </View>
  );
}

export const HomeBoxLine = ({ children }: { children: string }) => (
  <AppText style={styles.line}>{children}</AppText>
);

/** A higher box would lie over the page's picture. */
const MAX_HEIGHT = 300;
const FADE = 24;

const styles = StyleSheet.create({
  box: {
    // On a low window the texts scroll instead of pushing the box out of it.
    flexShrink: 1,
    borderRadius: 20,
    overflow: 'hidden',
    ...cssBackground([`linear-gradient(165deg, ${colors.line} 0%, ${colors.card} 100%)`]),
  },
  texts: { flex: 1 },
  // The last line can be scrolled out of the fade.
  content: { paddingTop: spacing.side, paddingHorizontal: spacing.side, paddingBottom: FADE },
  line: { fontSize: 15, lineHeight: 20, ...markRoomAbove(spacing.hair), color: colors.quiet },
  footer: { backgroundColor: colors.card },
  corner: { position: 'absolute', top: 10, end: 10 },
});
