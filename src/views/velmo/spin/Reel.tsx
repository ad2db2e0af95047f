/*
 * Draws the reel and turns a spin state into movement. The state's result picks a cell, the phase
 * picks whether the strip launches from that cell or lands on it, and the two motions go to the
 * strip and to the rush picture that covers it. Swelling and the jackpot's light wait until the
 * reel has stopped, though the result is there earlier. Everything is laid out in units of WINDOW
 * and CELL, and one outer scale fits it to the phone.
 */
import { memo, useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { JACKPOT_TEXT } from '@/config/game/gameIds';
import { REEL_CELLS } from '@/config/game/reelCells';
import { AnimatedView } from '@/platform/AnimatedView';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import machine from '@/views/velmo/static/game/bg-spin.png';
import front from '@/views/velmo/static/spin/front.png';
import rush from '@/views/velmo/static/spin/rush.png';
import shine from '@/views/velmo/static/spin/shine.png';
import { SPIN_REWARDS } from '@/views/velmo/tables/spinRewards';
import {
  CELL,
  CELLS_AFTER,
  CELLS_BEFORE,
  landOn,
  launchFrom,
  RUSH_CELLS,
  reelSize,
  rushing,
  shining,
  swelling,
  WINDOW,
} from './reelMotion';
import { isTurning, type SpinResult, type SpinState } from './spinReducer';

/** Turns and stops as the state of the spin says. The result is known before the reel lands on it. */
export function Reel({ spinState }: { spinState: SpinState }) {
  const { phase, result } = spinState;
  const isStill = useReducedMotion();
  const size = reelSize(useGameMetrics());
  // With reduced motion the launch is left out, so the strip goes from one resting cell to the
  // next without winding up.
  const isLaunched = !isStill && (phase === 'starting' || phase === 'requesting');
  const isMoving = isTurning(spinState);
  const hasSpun = result !== undefined;
  const cell = cellOf(result);
  // launchFrom and landOn build new objects on each call. The memo keeps the same motion across
  // renders as long as the launch, the first spin and the cell stay as they are.
  const motion = useMemo(() => {
    if (isLaunched) return launchFrom(cell);
    // Before the first spin there is no motion, and the strip stands where its style puts it.
    return hasSpun ? landOn(cell) : undefined;
  }, [isLaunched, hasSpun, cell]);
  // The result is known while the reel still turns, so the light has to wait for isMoving to end.
  const isJackpot = !isMoving && result?.text === JACKPOT_TEXT;
  return (
    <View style={[styles.place, { width: size, height: size }]}>
      <View style={{ transform: [{ scale: size / WINDOW }] }}>
        <AnimatedView
          motion={isJackpot ? shining : undefined}
          pointerEvents="none"
          style={styles.shine}
        >
          <Image source={shine} style={styles.shinePicture} />
        </AnimatedView>
        <View testID="reel" style={styles.window}>
          <Image source={machine} style={styles.machine} />
          <View style={styles.column}>
            <AnimatedView motion={motion?.strip} style={styles.strip}>
              <Strip landed={hasSpun && !isMoving ? cell : undefined} />
            </AnimatedView>
            <AnimatedView motion={isStill ? undefined : motion?.rush} style={styles.rush}>
              <AnimatedView motion={isMoving ? rushing : undefined}>
                <Image source={rush} style={styles.rushPicture} />
                <Image source={rush} style={styles.rushPicture} />
              </AnimatedView>
            </AnimatedView>
          </View>
          <Image source={front} style={styles.machine} />
        </View>
      </View>
    </View>
  );
}

/** The reel rests on its first jackpot until it has spun. */
const FIRST_CELL = REEL_CELLS.findIndex((cell) => 'isJackpot' in cell);

const { length } = SPIN_REWARDS;

/** The cell with the result's picture, counted from 0. A number that the reel lacks wins nothing. */
function cellOf(result?: SpinResult): number {
  if (!result) return FIRST_CELL;
  // With 20 rewards, number 4 gives cell 3 and number 20 gives cell 19, while 0 and 21 both give
  // cell 0.
  return result.number >= 1 && result.number <= length ? result.number - 1 : 0;
}

/** The cells of the strip, with repeated ones at both ends, so that the reel has no end. */
const strip = Array.from(
  { length: CELLS_BEFORE + length + CELLS_AFTER },
  (_, at) => at - CELLS_BEFORE,
);

/**
 * The landed cell lies between 0 and length - 1, so the repeated copy of a prize at either end
 * doesn't swell with it.
 */
const Strip = ({ landed }: { landed: number | undefined }) =>
  strip.map((cell) => <Cell key={cell} cell={cell} isLanded={cell === landed} />);

/**
 * The repeated cells wrap around: with 20 rewards, cell -1 shows picture 19 and cell 24 shows
 * picture 4. Adding length first keeps the index from going negative. Thanks to memo, a landing
 * renders just the cell whose isLanded changes.
 */
const Cell = memo(({ cell, isLanded }: { cell: number; isLanded: boolean }) => (
  <AnimatedView testID={`reelCell${cell + 1}`} motion={isLanded ? swelling : undefined}>
    <Image source={SPIN_REWARDS[(cell + length) % length]?.imageUrl} style={styles.cell} />
  </AnimatedView>
));

/**
 * The light is twice as wide as the window, so its offset of (180 - 360) / 2 = -90 on both axes
 * centres it behind.
 */
const SHINE = 2 * WINDOW;

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  window: {
    width: WINDOW,
    height: WINDOW,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: (26 / 195) * WINDOW,
    overflow: 'hidden',
  },
  machine: { position: 'absolute', width: WINDOW, height: WINDOW },
  column: { width: CELL, height: CELL, margin: 5 },
  strip: {
    position: 'absolute',
    top: -CELLS_BEFORE * CELL,
    // Until an animation moves it.
    transform: [{ translateY: -FIRST_CELL * CELL }],
  },
  cell: { width: CELL, height: CELL },
  rush: { position: 'absolute', top: -CELL / 2, opacity: 0 },
  rushPicture: { width: CELL, height: RUSH_CELLS * CELL },
  shine: {
    position: 'absolute',
    start: (WINDOW - SHINE) / 2,
    top: (WINDOW - SHINE) / 2,
    opacity: 0,
  },
  shinePicture: { width: SHINE, height: SHINE },
});
