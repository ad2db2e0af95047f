import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { kycTextStyles } from '../styles/kycTextStyles';

const WIDTH = 105;
const STEPS = 3;

/** How much of the way the user has behind them, with the current step. */
export function KycProgress({ stepKyc }: { stepKyc: 1 | 2 | 3 }) {
  const { t } = useTranslation();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('Step')}
      aria-valuemin={0}
      aria-valuemax={STEPS}
      aria-valuenow={stepKyc}
      style={styles.track}
    >
      <View style={[styles.fill, { width: (WIDTH / STEPS) * stepKyc }]} />
    </View>
  );
}

const bar = { height: 5, borderRadius: radius.full };

const styles = StyleSheet.create({
  track: { ...bar, width: WIDTH, backgroundColor: colors.line },
  fill: { ...bar, backgroundColor: kycTextStyles.primaryColor.color },
});
