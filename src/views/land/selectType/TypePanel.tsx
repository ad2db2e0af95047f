import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, radius, spacing } from '@/config/theme';
import { MovingView } from '@/platform/MovingView';
import { useAppSelector } from '@/store';
import { slidesOver } from '@/views/land/components/slides';

interface TypePanelProps {
  /** Follows the user's ID. */
  text: string;
  maxHeight: number;
  children: ReactNode;
  buttons: ReactNode;
}

const SLIDE_MS = 400;

/** Asks for the user's type of land. It lies above the whole map and can't be closed. */
export function TypePanel({ text, maxHeight, children, buttons }: TypePanelProps) {
  const { height } = useWindowDimensions();
  const [slides] = useState(() => slidesOver(height, SLIDE_MS));
  const userId = useAppSelector(({ orbisfeld }) => orbisfeld.USER.mainnetId);
  return (
    <View accessibilityViewIsModal style={styles.layer}>
      <MovingView motion={slides.in} style={[styles.panel, { maxHeight }]}>
        <ScrollView style={styles.scrolled} contentContainerStyle={styles.content}>
          <AppText style={styles.text}>
            <AppText weight="strong" tone="coin">
              {userId}
            </AppText>
            {text}
          </AppText>
          {children}
        </ScrollView>
        {buttons}
      </MovingView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
  panel: {
    width: '90%',
    borderWidth: 2,
    borderRadius: radius.window,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  scrolled: { flexGrow: 0, flexShrink: 1 },
  content: { gap: spacing.small, padding: spacing.side },
  text: { lineHeight: 23 },
});
