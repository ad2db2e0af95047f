/**
 * The look of the whole app: screens take every colour from here by name, and every size and distance that has one.
 * A number in a style is the measure of that one thing.
 */

export const colors = {
  /** The background of every screen fades from the first to the second. */
  groundTop: '#1A1A57',
  ground: '#0E1030',
  glowViolet: 'rgba(139, 108, 255, 0.4)',
  glowMint: 'rgba(60, 224, 180, 0.2)',
  card: '#191C4A',
  raised: '#242863',
  line: '#363C88',
  text: '#F4F5FF',
  quiet: '#A9AEDC',
  action: '#3CE0B4',
  onAction: '#06251D',
  second: '#8B6CFF',
  /** The second colour for text: `second` itself is too dark to read. */
  secondText: '#BCA8FF',
  coin: '#FFC857',
  firstPlace: '#6F58D2',
  secondPlace: '#5244A5',
  thirdPlace: '#3B3480',
  danger: '#FF6B7A',
  disabled: '#4A4F86',
  onDisabled: '#C3C7EA',
  /** For text of what can't be pressed now. Fainter than `quiet`, but still easy to read. */
  faint: '#8288BC',
  /** Behind a window: the screen below stays in sight. */
  backdrop: 'rgba(7, 8, 26, 0.68)',
  shadow: '#05061A',
  clear: 'transparent',
} as const;

/** The discs of the attendance calendar. Light text can be read on all of them. */
export const dayColors = {
  missed: '#6B3350',
  first: '#12705F',
  /** Attended days that have given so many points or more. */
  points: {
    2: '#3B3480',
    3: '#4C41A0',
    4: '#5F50C0',
    5: '#705CD0',
    6: '#9A50B0',
    12: '#A85A2A',
  },
} as const;

/** The background has faded to `ground` at this part of the screen's height. */
export const GROUND_FADE = 0.46;

export const fontFamily = 'Outfit';

export const fontWeight = { regular: '400', strong: '600', bold: '700' } as const;

export const fontSize = {
  tiny: 12,
  small: 14,
  body: 16,
  heading: 18,
  title: 25,
} as const;

/** `side` is the margin of a page, `block` parts its blocks, and `medium` the controls of one group. */
export const spacing = {
  hair: 4,
  small: 8,
  medium: 10,
  block: 14,
  side: 18,
  section: 28,
} as const;

/** `window` is for the windows of the game, and `band` for its header and the sheets below it. */
export const radius = { control: 14, card: 18, window: 20, band: 30, full: 999 } as const;

/** The least size of anything that can be pressed, and the usual heights of controls. */
export const controlSize = { touch: 44, button: 48, input: 48 } as const;

export const motion = { quick: 150, usual: 200, slow: 250 } as const;

/** In ms. Two presses within this time can be one double press, though a slow one. */
export const DOUBLE_PRESS_MS = 500;
