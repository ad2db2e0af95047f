import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors, GROUND_FADE } from '@/config/theme';
import { cssBackground } from '@/platform/cssBackground';

interface ScreenBackgroundProps {
  /** Adds two soft lights; for the pages of start-up, sign-in and account. */
  lit?: boolean;
  /** The distance from the window's top. A second background with it continues the first without a seam. */
  offset?: number;
}

/** The night sky behind a screen. It has to be the first child of the view that it fills. */
export function ScreenBackground({ lit, offset = 0 }: ScreenBackgroundProps) {
  const { height } = useWindowDimensions();
  return (
    <View pointerEvents="none" style={styles.frame}>
      <View style={[styles.sky, lit ? skies.lit : skies.plain, { top: -offset, height }]} />
    </View>
  );
}

const fade = `linear-gradient(180deg, ${colors.groundTop} 0%, ${colors.ground} ${GROUND_FADE * 100}%)`;

/**
 * A gradient for `cssBackground`. It ends in the same colour with an opacity of 0, since phones draw
 * a dark edge when it ends in `transparent`.
 */
export const light = (color: string, reach: string, place: string) =>
  `radial-gradient(${reach} at ${place}, ${color} 0%, ${color.replace(/[\d.]+\)$/, '0)')} 100%)`;

const skies = {
  plain: cssBackground([fade]),
  lit: cssBackground([
    light(colors.glowViolet, '75% 42%', '88% 6%'),
    light(colors.glowMint, '55% 26%', '0% 38%'),
    fade,
  ]),
};

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colors.ground },
  sky: { position: 'absolute', start: 0, end: 0 },
});
