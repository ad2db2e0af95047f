/*
 * Checks that text colours stand out enough from the grounds they are used on. Each row of the
 * table pairs grounds with the names of text colours, and `contrast` compares the luminance of the
 * two. Pairs below `MIN_CONTRAST` are collected in a list that must be empty, so one failure names
 * all bad pairs of its row.
 */
import { TOAST_COLOR } from './colorPalette';
import { colors, dayColors } from './theme';

type Rgb = readonly number[];

const rgb = (hex: string): Rgb =>
  (hex.match(/\w\w/g) ?? []).map((part) => Number.parseInt(part, 16));

/** How light a colour looks, from 0 to 1. */
const luminance = (color: Rgb) =>
  [0.2126, 0.7152, 0.0722].reduce((sum, share, at) => {
    const part = (color[at] ?? 0) / 255;
    // Turns the stored sRGB value into linear light: 128 / 255 is about 0.502, but counts only as
    // about 0.216.
    return sum + share * (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4);
  }, 0);

function contrast(text: Rgb, ground: Rgb): number {
  const [dark = 0, light = 0] = [luminance(text), luminance(ground)].sort((a, b) => a - b);
  // Ranges from 1 for equal colours to 1.05 / 0.05 = 21 for black and white.
  return (light + 0.05) / (dark + 0.05);
}

/** Less can't be read by people with weak eyes. */
const MIN_CONTRAST = 4.5;

const { groundTop, ground, card, raised, line } = colors;

test.each<[string, string[], string[]]>([
  [
    'texts on their grounds',
    [groundTop, ground, card, raised, TOAST_COLOR],
    ['text', 'quiet', 'action', 'secondText', 'coin', 'danger'],
  ],
  ['texts on a track', [line], ['text', 'quiet', 'action', 'secondText', 'coin']],
  ['what can’t be pressed now', [groundTop, ground, card], ['faint']],
  ['a filled button', [colors.action, colors.danger, colors.coin], ['onAction']],
  ['a disabled button', [colors.disabled], ['onDisabled']],
  [
    'places and days',
    [
      colors.firstPlace,
      colors.secondPlace,
      colors.thirdPlace,
      dayColors.missed,
      dayColors.first,
      ...Object.values(dayColors.points),
    ],
    ['text'],
  ],
])('%s can be read', (_, grounds, names) => {
  const texts = Object.entries(colors).filter(([name]) => names.includes(name));
  // A misspelt name would otherwise match no colour, and its pairs would go unchecked.
  expect(texts).toHaveLength(names.length);
  const faint = texts.flatMap(([name, color]) =>
    grounds
      .filter((other) => contrast(rgb(color), rgb(other)) < MIN_CONTRAST)
      .map((other) => `${name} on ${other}`),
  );
  expect(faint).toEqual([]);
});
