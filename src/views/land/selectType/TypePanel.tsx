import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { spacing } from '@/config/theme';
import { useAppSelector } from '@/store';
import { LandDialog } from '@/views/land/components/LandDialog';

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
  const userId = useAppSelector(({ orbisfeld }) => orbisfeld.USER.mainnetId);
  return (
    <LandDialog slideMs={SLIDE_MS} style={[styles.panel, { maxHeight }]}>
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
    </LandDialog>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '90%',
  },
  scrolled: { flexGrow: 0, flexShrink: 1 },
  content: { gap: spacing.small, padding: spacing.side },
  text: { lineHeight: 23 },
});
