/*
 * Draws the column of options beside the reel, from which the player chooses how many spins to
 * play at once. The choice itself lives in the parent: a press reports the value, and the option
 * is marked when the value comes back as quantity. Type, options and height are derived from
 * SPIN_COUNTS, so a change to that list reaches them together.
 */
import { ImageBackground, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { SPIN_COUNTS } from '@/config/game/gameIds';
import { colors, fontSize, fontWeight } from '@/config/theme';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import option from '@/views/velmo/static/spin/option_spin.png';

export type SpinQuantity = (typeof SPIN_COUNTS)[number];

interface SpinQuantityRow {
  id: number;
  content: string;
  value: SpinQuantity;
}

/** How many spins can be played at once. */
const SPIN_QUANTITIES: readonly SpinQuantityRow[] = SPIN_COUNTS.map((value, at) => ({
  id: at + 1,
  content: `x${value}`,
  value,
}));

interface SpinQuantitiesProps {
  quantity: SpinQuantity;
  disabled: boolean;
  onChoose: (quantity: SpinQuantity) => void;
}

export const SpinQuantities = ({ quantity, disabled, onChoose }: SpinQuantitiesProps) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View accessibilityRole="radiogroup" style={[styles.column, disabled && styles.faded]}>
      {SPIN_QUANTITIES.map(({ id, content, value }) => {
        // Compares by value, so exactly one option is checked as long as SPIN_COUNTS holds the
        // quantity once.
        const isChosen = value === quantity;
        return (
          <PressArea
            key={id}
            accessibilityRole="radio"
            aria-checked={isChosen}
            disabled={disabled}
            onPress={() => onChoose(value)}
            style={styles.option}
          >
            <ImageBackground source={option} style={styles.picture}>
              <View style={[styles.label, isChosen && styles.chosen]}>
                <AppText
                  maxFontSizeMultiplier={1}
                  style={[styles.text, isChosen && styles.chosenText]}
                >
                  {content}
                </AppText>
              </View>
            </ImageBackground>
          </PressArea>
        );
      })}
    </View>
  );
};

/**
 * Smaller than OPTION by 10, which is the gap seen between two pictures. The gap belongs to the
 * press area.
 */
const PICTURE = 40;
/** The options touch each other, so that the whole distance between two pictures reacts to a thumb. */
const OPTION = 50;

/**
 * The screen needs this height to reserve room when the column is taller than the reel. It holds
 * because the options have a fixed height: three of them would take 150.
 */
export const QUANTITIES_HEIGHT = SPIN_COUNTS.length * OPTION;

/**
 * In a window 400 wide, a quarter is 100, so an option of 50 stands 25 from the edge.
 */
const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  // In the middle between the reel, which is half as wide as the window, and the window's edge.
  column: { position: 'absolute', end: (width / 4 - OPTION) / 2 },
  faded: { opacity: 0.45 },
  option: { width: OPTION, height: OPTION },
  picture: { width: PICTURE, height: PICTURE, alignItems: 'center', justifyContent: 'center' },
  label: {
    minWidth: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  chosen: { backgroundColor: colors.action },
  text: { fontSize: fontSize.small, fontWeight: fontWeight.strong, color: colors.quiet },
  chosenText: { color: colors.onAction, fontWeight: fontWeight.bold },
}));
