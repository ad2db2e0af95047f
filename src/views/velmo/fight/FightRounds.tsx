/*
 * Draws the rounds of a fight over an animated scene, with both fighters' names and the scoring
 * rules above them. It keeps no time of its own: the fight passed in carries two growing counts,
 * announced and decided, and a new render with higher counts brings in the next row or settles
 * one. The numbers themselves are complete in the match from the start, so these counts are what
 * holds the outcome back.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, spacing } from '@/config/theme';
import { useAppSelector } from '@/store';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GAME_ABILITIES } from '@/views/velmo/tables/abilities';
import { FightAnimation } from './FightAnimation';
import { RoundRow } from './RoundRow';
import type { Fight } from './useFight';

interface FightRoundsProps {
  fight: Fight;
  /**
   * Has to be the number that was preloaded when the player asked for the fight, or the scene's
   * picture may still be loading here.
   */
  randomNumber: number;
}

/**
 * This wording describes how standingOf and isRoundWon score a round, so it has to change with
 * them.
 */
const RULES =
  'Your share comes from all abilities and luck.\nThe score is 50% plus your lead, and 50% wins.';

/** Covers the whole window while the rounds are shown, one after the other. */
export function FightRounds({ fight, randomNumber }: FightRoundsProps) {
  const styles = stylesFor(useGameMetrics());
  // Lifts the footer above the system's bar at the lower edge, since the scene itself reaches down
  // to it.
  const { bottom } = useSafeAreaInsets();
  const userId = useAppSelector((state) => state.userVelmoReducer.userPellgrove.id);
  const { match, announced, decided } = fight;
  // Both lists run in the order of GAME_ABILITIES: the entry at index 1 belongs to the second
  // ability. A value that is missing counts as 0.
  const { user, opponent } = match.result.rounds;
  return (
    <View accessibilityViewIsModal style={styles.overlay}>
      <View pointerEvents="none" style={styles.scene}>
        <FightAnimation randomNumber={randomNumber} />
      </View>
      <View style={[styles.footer, { paddingBottom: bottom + spacing.block }]}>
        <View style={styles.names}>
          {[userId, match.rival.id].map((name) => (
            <AppText
              key={name}
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              weight="strong"
              style={styles.name}
            >
              {name}
            </AppText>
          ))}
        </View>
        <AppText size="tiny" tone="quiet" maxFontSizeMultiplier={1.2} style={styles.rules}>
          {RULES}
        </AppText>
        <View style={styles.rounds}>
          {GAME_ABILITIES.slice(0, announced).map(({ id, name, imageUrl }, at) => (
            <RoundRow
              key={id}
              icon={imageUrl}
              ability={name}
              own={user[at] ?? 0}
              rivals={opponent[at] ?? 0}
              isDecided={at < decided}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The rounds have a fixed height, so the names and rules stay in place while rows are added. With
 * a heightW of 600, a quarter would be 150, so 168 applies; with 800 it is 200.
 */
const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => ({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ground,
  },
  scene: { width, aspectRatio: 0.6511262441068623, alignItems: 'center', justifyContent: 'center' },
  footer: { position: 'absolute', bottom: 0, width: 0.95 * width },
  names: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.block,
  },
  name: { flexShrink: 1 },
  rules: { paddingVertical: spacing.small, textAlign: 'center' },
  rounds: { height: Math.max(0.25 * heightW, 168), gap: spacing.small },
}));
