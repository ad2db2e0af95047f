import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/config/theme';
import { kycTextStyles } from '../styles/kycTextStyles';

const WIDTH = 105;
const STEPS = 3;

/** How much of the way the user has behind them, with the current step. */
export const KycProgress = ({ stepKyc }: { stepKyc: 1 | 2 | 3 }) => (
  <View
    accessibilityRole="progressbar"
    accessibilityValue={{ min: 0, max: STEPS, now: stepKyc }}
    style={styles.track}
  >
    <View style={[styles.fill, { width: (WIDTH / STEPS) * stepKyc }]} />
  </View>
);

const bar = { height: 5, borderRadius: radius.full };

const styles = StyleSheet.create({
  track: { ...bar, width: WIDTH, backgroundColor: colors.line },
  fill: { ...bar, backgroundColor: kycTextStyles.primaryColor.color },
});
