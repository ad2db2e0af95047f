/*
 * Shows an empty card with a border and a vertical gradient, in a window that is visible as long
 * as it is mounted and keeps clear of the safe-area insets.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, radius } from '@/config/theme';
import { cssBackground } from '@/platform/cssBackground';
import { ModalWindow } from '@/platform/ModalWindow';

/** The frame for a history of the score. No service has one yet, so it is empty. */
export function ScoreHistoryModal() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalWindow visible>
      <View style={[styles.frame, { marginTop: top, marginBottom: bottom }]}>
        <View testID="scoreHistory" style={styles.card} />
      </View>
    </ModalWindow>
  );
}

/**
 * Ordered from top to bottom. Without positions CSS spaces them evenly, so these four sit at 0,
 * 33, 67 and 100 percent.
 */
const shades = [colors.groundTop, colors.raised, colors.card, colors.ground];

const styles = StyleSheet.create({
  frame: { flex: 1, maxHeight: 680 },
  card: {
    flex: 1,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.window,
    ...cssBackground([`linear-gradient(180deg, ${shades.join(', ')})`]),
  },
});
