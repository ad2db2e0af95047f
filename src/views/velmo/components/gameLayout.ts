import { Dimensions, StatusBar } from 'react-native';
import { colors } from '@/config/theme';
import { isAndroid, isIos } from '@/platform/platformName';
import { apiLevel } from '@/platform/systemVersion';

/**
 * The sizes and colours of all screens of the game. The window is measured once, when the game
 * loads.
 */

const USUAL_STATUS_BAR = 24;
/** Up to this level the height of Android's window does not include the system bars. */
const LAST_LEVEL_WITHOUT_BARS = 26;

const { width, height: heightW } = Dimensions.get('window');

function usableHeight(): number {
  if (!isAndroid() || apiLevel() <= LAST_LEVEL_WITHOUT_BARS) return heightW;
  const statusBar = StatusBar.currentHeight || USUAL_STATUS_BAR;
  return heightW - statusBar - (Dimensions.get('screen').height - heightW);
}

const height = usableHeight();
const HEIGHT_HEADER = height / 4.5;
const HEIGHT_MENU = isIos() && height >= 700 ? 65 : 50;

export const GAME_METRICS = {
  width,
  /** The height of the window. `height` is the part that the system bars leave free. */
  heightW,
  height,
  HEIGHT_HEADER,
  HEIGHT_CONTENT: height - (HEIGHT_HEADER + HEIGHT_MENU) - 5,
  HEIGHT_MENU,
  W_BTN: 145,
  H_BTN: 50,
} as const;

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
