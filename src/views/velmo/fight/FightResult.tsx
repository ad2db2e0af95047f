import { Image, StyleSheet, View } from 'react-native';
import type { MatchData } from '@/api/contract/gameRecords';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { CONDITION_PERCENT } from '@/config/game/gameConstants';
import { ITEM_NAMES } from '@/config/game/gameIds';
import { colors, radius, spacing } from '@/config/theme';
import { AnimatedView } from '@/platform/AnimatedView';
import { useAppSelector } from '@/store';
import { CharacterPortrait, FIGHT_PORTRAIT } from '@/views/velmo/character/CharacterPortrait';
import {
  iconDol,
  iconLose,
  iconWin,
  pedestalLose,
  pedestalWin,
} from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { useCountUp } from '@/views/velmo/components/useCountUp';
import burst from '@/views/velmo/static/vs/burst.png';
import wrench from '@/views/velmo/static/vs/wrench.png';
import { GAME_ITEMS } from '@/views/velmo/tables/items';
import { burstingOut } from './fightMotion';
import { ROUNDS, roundsWon } from './fightTimeline';
import { RankProgress } from './RankProgress';

/** How the fight ended, and what the player has won or lost by it. */
export function FightResult({ match: { result, user } }: { match: MatchData }) {
  const styles = stylesFor(useGameMetrics());
  const isWon = result.rounds.win;
  const won = roundsWon(result.rounds);
  return (
    <>
      <Image source={isWon ? iconWin : iconLose} style={isWon ? styles.won : styles.lost} />
      <AppText weight="strong" style={styles.rounds}>
        {`You ${isWon ? 'won' : 'lost'} ${isWon ? won : ROUNDS - won} of ${ROUNDS} rounds`}
      </AppText>
      <Podium isWon={isWon} />
      <RankProgress points={user.rank?.points ?? 0} change={result.points} isWon={isWon} />
      <View style={styles.gains}>
        <Reward amount={result.reward} isWon={isWon} />
        {result.damagedItem && <Damage {...result.damagedItem} />}
      </View>
    </>
  );
}

/** The player's character on its pedestal. Behind a winner, light and confetti burst out. */
function Podium({ isWon }: { isWon: boolean }) {
  const styles = stylesFor(useGameMetrics());
  const character = useAppSelector((state) => state.userVelmoReducer.usedItem);
  return (
    <View style={styles.podium}>
      {isWon && (
        <AnimatedView motion={burstingOut} style={styles.burst}>
          <Image source={burst} style={styles.rays} />
        </AnimatedView>
      )}
      <Image source={isWon ? pedestalWin : pedestalLose} style={styles.pedestal} />
      <View style={styles.standing}>
        {character && <CharacterPortrait dataUser={character} screen={FIGHT_PORTRAIT} big />}
      </View>
    </View>
  );
}

const signed = (amount: number) => `+${amount}`;

function Reward({ amount, isWon }: { amount: number; isWon: boolean }) {
  const styles = stylesFor(useGameMetrics());
  const text = useCountUp(amount, isWon ? signed : String, { from: 0 });
  return (
    <View accessible style={styles.pill}>
      <Image source={iconDol} accessibilityLabel="Dol" style={styles.coin} />
      <AppText size="title" weight="bold" tone={isWon ? 'coin' : 'quiet'}>
        {text}
      </AppText>
    </View>
  );
}

/** The item that the lost fight has damaged, with the condition that it has left. */
function Damage({ id, fightValue }: NonNullable<MatchData['result']['damagedItem']>) {
  const styles = stylesFor(useGameMetrics());
  const item = GAME_ITEMS.find((one) => one.id === id);
  return (
    <View accessible style={styles.damage}>
      <View>
        <Image
          source={item?.imageUrl}
          accessibilityLabel={item && ITEM_NAMES[item.type]}
          style={styles.item}
        />
        <Image source={wrench} style={styles.wrench} />
      </View>
      <AppText weight="strong" tone={fightValue ? 'coin' : 'danger'}>
        {`${CONDITION_PERCENT * fightValue}% left`}
      </AppText>
    </View>
  );
}

const stylesFor = sizedStyles(({ width, height }: GameMetrics) => {
  const ribbon = (0.8 * height) / 12;
  const pedestal = 0.5 * width;
  return {
    won: { height: ribbon, width: 4.317460317460317 * ribbon },
    lost: { height: ribbon, width: 3.388888888888889 * ribbon },
    rounds: { marginTop: spacing.small },
    podium: { flex: 1, alignSelf: 'stretch', alignItems: 'center' },
    burst: { ...StyleSheet.absoluteFill },
    rays: { width: '100%', height: '100%', resizeMode: 'contain' },
    pedestal: { position: 'absolute', bottom: 0, width: pedestal, height: 0.375 * pedestal },
    /** The feet stand in the middle of the pedestal's top. The portrait itself leaves some room below them. */
    standing: { flex: 1, alignSelf: 'stretch', marginBottom: 0.125 * pedestal },
    gains: { flexDirection: 'row', alignItems: 'center', gap: spacing.side },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.block,
      paddingHorizontal: spacing.block,
      paddingVertical: spacing.small,
      borderRadius: radius.full,
      backgroundColor: colors.raised,
    },
    coin: { width: 36, height: 36 },
    damage: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    item: { width: 48, height: 48 },
    wrench: { position: 'absolute', bottom: 0, end: 0, width: 20, height: 20 },
  };
});
