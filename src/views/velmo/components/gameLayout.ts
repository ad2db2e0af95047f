import { Dimensions, type ScaledSize, StatusBar, useWindowDimensions } from 'react-native';
import { onceFor } from '@/components/sizedStyles';
import { colors } from '@/config/theme';
import { isAndroid, isIos } from '@/platform/platformName';
import { apiLevel } from '@/platform/systemVersion';

/** The sizes and colours of all screens of the game. */

const USUAL_STATUS_BAR = 24;
/** Up to this level the height of Android's window does not include the system bars. */
const LAST_LEVEL_WITHOUT_BARS = 26;

function usableHeight(heightW: number): number {
  if (!isAndroid() || apiLevel() <= LAST_LEVEL_WITHOUT_BARS) return heightW;
  const statusBar = StatusBar.currentHeight || USUAL_STATUS_BAR;
  return heightW - statusBar - (Dimensions.get('screen').height - heightW);
}

const metricsOf = onceFor(({ width, height: heightW }: ScaledSize) => {
  const height = usableHeight(heightW);
  return {
    width,
    /** The height of the window. `height` is the part that the system bars leave free. */
    heightW,
    height,
    HEIGHT_HEADER: height / 4.5,
    HEIGHT_MENU: isIos() && height >= 700 ? 65 : 50,
  };
});

export type GameMetrics = ReturnType<typeof metricsOf>;

/** The sizes from which the game works out all others. */
export const useGameMetrics = (): GameMetrics => metricsOf(useWindowDimensions());

/** The size of a `GameButton` that is given none. */
export const W_BTN = 145;
export const H_BTN = 50;

export const GAME_COLORS = {
  MAIN_COLOR: colors.card,
  PRIMARY_COLOR: colors.action,
  SECONDARY_COLOR: colors.second,
  DISABLED_COLOR: colors.disabled,
  DISABLED_TEXT: colors.faint,
  BTN_TEXT: colors.ground,
} as const;

/** The other apps of the ecosystem have a second set of colours. Nothing in this app reads it. */
export const GAME_COLORS_ALT = GAME_COLORS;
