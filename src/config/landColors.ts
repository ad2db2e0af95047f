import { colors } from './theme';

/** The colours of the map's tiles. A `FULL` tile has no free land left. */
export const MARKER_COLORS = {
  PICKED: colors.coin,
  FULL: colors.danger,
  CLICK: colors.coin,
  MINE: colors.action,
  OTHER: colors.second,
} as const;

/** The colour of the numbers on the user's own tiles, until they choose another. */
export const DEFAULT_MINE_MARKER_COLOR = colors.action;

/** The colours to choose from: seven hues, each plain, light and deep. */
export const MINE_MARKER_COLORS: readonly string[] = [
  DEFAULT_MINE_MARKER_COLOR,
  '#9BF2DC',
  '#14A37E',
  '#4CC9F0',
  '#A6E4F8',
  '#1B87AD',
  '#5B8CFF',
  '#B0C7FF',
  '#2C58C4',
  colors.second,
  '#C9BAFF',
  '#5B3FC7',
  '#F472D0',
  '#FBBFE9',
  '#B53A93',
  colors.danger,
  '#FFB8BF',
  '#C23342',
  colors.coin,
  '#FFE6AE',
  '#C4892A',
];

/** The two looks of the map. `shallows` is the sea beside a coast. */
export const MAP_LOOKS = {
  standard: {
    sea: colors.ground,
    shallows: '#1C2158',
    land: '#262B6C',
    coast: '#4A51A8',
    border: '#7C84D0',
    name: colors.quiet,
  },
  night: {
    sea: '#12304B',
    shallows: '#1C4560',
    land: '#2A5560',
    coast: '#4F8790',
    border: '#8CBDBB',
    name: '#C7DEDD',
  },
} as const;
