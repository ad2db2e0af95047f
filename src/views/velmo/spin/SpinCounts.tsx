/*
 * Shows how many free and extra spins the player has, in two rows of one sheet. Both figures pass
 * through useDelayedGain before they are drawn, so the bar, the count and the refill time agree
 * with each other while a gain is held back. The sheet's rows share widths that are worked out
 * from the window. The plus button just reports to the parent, which decides what to open.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { sizedStyles } from '@/components/sizedStyles';
import { FREE_SPINS } from '@/config/game/gameConstants';
import { colors, fontSize, fontWeight, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { GameSheet } from '@/views/velmo/components/GamePage';
import { iconPlus } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { MoreIn } from '@/views/velmo/components/MoreIn';
import { ProgressBar } from '@/views/velmo/components/ProgressBar';

interface SpinCountsProps {
  spin: number;
  extraSpin: number;
  /** When the next free spin comes, in ms. */
  nextRefill: number | undefined;
  /** Won spins aren't counted before the result shows, because they would give it away. */
  isResultShown: boolean;
  /**
   * Locks and fades the plus button; the figures go on changing.
   */
  disabled: boolean;
  onMore: () => void;
}

export function SpinCounts(props: SpinCountsProps) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  const { spin, extraSpin, nextRefill, isResultShown, disabled, onMore } = props;
  // Free and extra spins are held back separately: an answer that lowers the free ones and raises
  // the extra ones shows the loss at once and the gain later.
  const free = useDelayedGain(spin, isResultShown);
  const extra = useDelayedGain(extraSpin, isResultShown);
  return (
    <GameSheet style={styles.sheet}>
      <Row label="Spins">
        <View style={styles.middle}>
          <ProgressBar
            label="Spins"
            value={free / FREE_SPINS}
            color={colors.second}
            style={styles.bar}
          />
          {free < FREE_SPINS && (
            <MoreIn
              time={nextRefill}
              tone="quiet"
              maxFontSizeMultiplier={1.2}
              style={styles.more}
            />
          )}
        </View>
        <AppText maxFontSizeMultiplier={1.2} style={[styles.side, styles.count]}>
          {`${free}/${FREE_SPINS}`}
        </AppText>
      </Row>
      <Row label="Extra">
        <View style={styles.extra}>
          <AppText size="heading" weight="strong" maxFontSizeMultiplier={1.2} testID="extraSpins">
            {extra}
          </AppText>
        </View>
        <View style={styles.side}>
          <IconButton
            source={iconPlus}
            width={40}
            height={40}
            label={t('spoken.getSpins')}
            disabled={disabled}
            onPress={onMore}
            style={disabled && styles.faded}
          />
        </View>
      </Row>
    </GameSheet>
  );
}

/**
 * Expects two children, one of the middle width and one of the side width. In a window 390 wide
 * the row has 350: two sides of 70 and a middle of 195 leave 15, which is shared out as the two
 * gaps.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View style={styles.row}>
      <AppText tone="quiet" maxFontSizeMultiplier={1.2} style={[styles.side, styles.label]}>
        {label}
      </AppText>
      {children}
    </View>
  );
};

/** Follows a figure at once when it falls, and when it grows only once the result shows. */
function useDelayedGain(figure: number, isResultShown: boolean): number {
  // The figure at mount is shown as it is, even if the reel happens to be turning.
  const [shown, setShown] = useState(figure);
  // While the reel turns, the smaller figure wins. Shown 1 and figure 101 stay at 1; a fall to 0
  // shows at once; a fall from 5 to 3 followed by a rise to 103 stays at 3 until the result shows.
  const next = isResultShown ? figure : Math.min(shown, figure);
  // Setting state during render makes React render again before it draws the children. The
  // condition ends this, because on the second pass next equals shown.
  if (next !== shown) setShown(next);
  return next;
}

const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => {
  const rowWidth = width - 40;
  const sideWidth = rowWidth / 5;
  const middleWidth = rowWidth - 2 * sideWidth - 15;
  const barHeight = heightW / 80;
  return {
    sheet: { alignItems: 'center', paddingHorizontal: 0, paddingVertical: spacing.hair },
    row: {
      width: rowWidth,
      marginVertical: spacing.medium,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    side: { width: sideWidth, alignItems: 'flex-end', marginVertical: -2 },
    label: { fontSize: fontSize.heading },
    count: { fontSize: fontSize.heading, fontWeight: fontWeight.strong, textAlign: 'right' },
    middle: { width: middleWidth },
    bar: { height: barHeight },
    // Below the bar, which stays in line with the texts beside it.
    more: {
      position: 'absolute',
      top: barHeight + 1,
      alignSelf: 'center',
      fontSize: 11,
      lineHeight: 14,
    },
    extra: {
      width: middleWidth,
      height: 30,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.full,
      backgroundColor: colors.raised,
    },
    faded: { opacity: 0.45 },
  };
});
