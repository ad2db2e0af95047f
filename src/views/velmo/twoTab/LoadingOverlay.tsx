import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';

/** Covers the whole display. No screen of this app shows it: `LoadingModal` tells that a request runs. */
export const LoadingOverlay = () => <View style={styles.overlay} />;

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.backdrop,
  },
});
