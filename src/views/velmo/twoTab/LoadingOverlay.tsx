import { Dimensions, StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';

/** Covers the whole display. No screen of this app shows it: `LoadingModal` tells that a request runs. */
export const LoadingOverlay = () => <View style={styles.overlay} />;

const { width, height } = Dimensions.get('window');

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    left: 0,
    width,
    height,
    backgroundColor: colors.backdrop,
  },
});
