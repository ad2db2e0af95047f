import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { colors, spacing } from '@/config/theme';
import { useBackKey } from '@/platform/useBackKey';
import { LandDialog } from './LandDialog';

interface LandMessageProps {
  title: string;
  /** Already translated. */
  message: string;
  /** Also called by the back key. */
  close: () => void;
  /** The buttons. */
  children: ReactNode;
}

/** A message above the land map. It slides in whenever it gets a new `key`. */
export function LandMessage({ title, message, close, children }: LandMessageProps) {
  useBackKey(() => {
    close();
    return true;
  });
  return (
    <LandDialog style={styles.card}>
      <AppText accessibilityRole="header" size="heading" weight="strong" style={styles.title}>
        {title}
      </AppText>
      <ScrollView style={styles.scrolled} contentContainerStyle={styles.content}>
        <AppText accessibilityLiveRegion="polite" style={styles.message}>
          {message}
        </AppText>
      </ScrollView>
      {children}
    </LandDialog>
  );
}

/** The only button of a notice. */
export const OkButton = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.buttons}>
    <AppButton title="OK" type={BUTTON_TYPE.submit} onPress={onPress} bgStyle={styles.ok} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: '80%',
    maxWidth: 360,
    maxHeight: '80%',
  },
  title: {
    paddingHorizontal: spacing.side,
    paddingVertical: spacing.block,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  scrolled: { flexGrow: 0, flexShrink: 1 },
  content: { paddingTop: spacing.section, paddingHorizontal: spacing.side },
  message: { textAlign: 'center', lineHeight: 23 },
  buttons: { flexDirection: 'row', justifyContent: 'center', marginVertical: 20 },
  ok: { flexGrow: 0, flexBasis: '40%', marginHorizontal: 0 },
});
