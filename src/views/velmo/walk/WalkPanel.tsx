import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { WALK_REWARD_DOL } from '@/config/game/gameConstants';
import { SECTIONS_PER_DAY, STEPS_PER_SECTION } from '@/config/game/walk';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { formatSteps } from './formatSteps';
import { useClaimedSections } from './useClaimedSections';
import { WalkClaimWidget } from './WalkClaimWidget';

/** The claim of the user's steps, with what has been claimed today. */
export function WalkPanel() {
  const claimed = useClaimedSections() ?? 0;
  return (
    <View style={styles.panel}>
      <WalkClaimWidget />
      <AppText style={styles.steps}>
        {formatSteps(claimed * STEPS_PER_SECTION)}
        <AppText style={styles.label}> steps claimed today</AppText>
      </AppText>
      <AppText style={styles.rule}>
        {`${STEPS_PER_SECTION} steps bring you ${WALK_REWARD_DOL} Dol,`}
      </AppText>
      <AppText style={[styles.rule, styles.lastLine]}>
        {`up to ${SECTIONS_PER_DAY} times a day.`}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center' },
  steps: {
    marginTop: spacing.small,
    fontSize: fontSize.body,
    lineHeight: 20,
    fontWeight: fontWeight.strong,
  },
  label: { fontSize: fontSize.tiny, lineHeight: 15, color: colors.quiet },
  rule: {
    marginTop: spacing.medium,
    fontSize: fontSize.small,
    lineHeight: 17,
    color: colors.quiet,
  },
  lastLine: { marginTop: 0 },
});
