import { Image, View } from 'react-native';
import type { GameUser } from '@/api/contract/gameRecords';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, fontWeight, radius, spacing } from '@/config/theme';
import { activityCost, activityExperience } from '@/rules/gameRules';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { ACTIVITY_PARAMS, type ActivityParamRow } from '@/views/velmo/tables/activities';

/** What the activity takes and gives: time, energy and experience. */
export function ActivityParams({ player: { rank, exp } }: { player: Partial<GameUser> }) {
  const styles = stylesFor(useGameMetrics());
  const ofPlayer: Partial<Record<ActivityParamRow['name'], string>> = {
    Energy: rank && `-${activityCost(rank.level)}`,
    Experience: exp && `+${activityExperience(exp.level)}`,
  };
  return (
    <View style={styles.row}>
      <View style={styles.card} />
      {ACTIVITY_PARAMS.map(({ name, icon, value }) => (
        <View
          key={name}
          accessible
          accessibilityRole="image"
          accessibilityLabel={`${name} ${ofPlayer[name] ?? value}`}
          style={[styles.param, styles[name]]}
        >
          <Image source={icon} style={styles.icon} />
          <AppText
            maxFontSizeMultiplier={1.2}
            style={[styles.value, name === 'Experience' && styles.gain]}
          >
            {ofPlayer[name] ?? value}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  row: { flexDirection: 'row', alignItems: 'center', height: 100 },
  card: {
    position: 'absolute',
    top: spacing.side,
    bottom: spacing.side,
    start: spacing.side,
    end: spacing.side,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
  param: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: width / 3,
    height: 40,
  },
  // The card is narrower than the row, so the outer two move inwards.
  Time: { paddingStart: spacing.side },
  Energy: { borderStartWidth: 1, borderEndWidth: 1, borderColor: colors.line },
  Experience: { paddingEnd: spacing.side },
  icon: { width: width / 12, height: width / 12, marginEnd: spacing.hair, resizeMode: 'contain' },
  value: { fontSize: 15, fontWeight: fontWeight.strong },
  gain: { color: colors.action },
}));
