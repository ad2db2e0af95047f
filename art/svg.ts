import { icons as emojis } from '@iconify-json/fluent-emoji-flat';
import { icons as lines } from '@iconify-json/ph';
import { colors } from '@/config/theme';

export interface Place {
  x?: number;
  y?: number;
  size: number;
  opacity?: number;
}

/** Moves and scales a drawing made on a square of `side` units to its place in a picture. */
export function place(drawn: string, { x = 0, y = 0, size, opacity }: Place, side = 100) {
  const inside = `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${side} ${side}">${drawn}</svg>`;
  return opacity === undefined ? inside : `<g opacity="${opacity}">${inside}</g>`;
}

type IconSet = typeof lines;

function icon(set: IconSet, name: string, given: Place) {
  const found = set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? ''];
  if (!found) throw new Error(`There is no icon "${name}".`);
  return place(found.body, given, set.width);
}

/** A coloured drawing of an object, by its name in the package `@iconify-json/fluent-emoji-flat`. */
export const emoji = (name: string, given: Place) => icon(emojis, name, given);

/**
 * An icon of one colour, by its name in the package `@iconify-json/ph`. The end of a name chooses its
 * weight: `-bold` and `-fill` are heavier than the plain one.
 */
export const sign = (name: string, given: Place & { color?: string }) =>
  `<g color="${given.color ?? colors.text}">${icon(lines, name, given)}</g>`;

interface Lettering {
  x: number;
  /** Of the base line, on which the letters stand. */
  y: number;
  size: number;
  color?: string;
  weight?: 400 | 600 | 700;
  anchor?: 'start' | 'middle' | 'end';
}

export function lettering(text: string, given: Lettering) {
  const { x, y, size, color = colors.text, weight = 700, anchor = 'middle' } = given;
  return `<text x="${x}" y="${y}" font-family="Outfit" font-weight="${weight}" font-size="${size}" text-anchor="${anchor}" fill="${color}">${text}</text>`;
}

/** Runs from the top left corner of the filled shape to `to`, where [1, 1] is its bottom right one. */
export function gradient(
  id: string,
  stops: readonly string[],
  to: readonly [number, number] = [0, 1],
) {
  const steps = stops.map(
    (color, at) => `<stop offset="${at / (stops.length - 1)}" stop-color="${color}"/>`,
  );
  return `<linearGradient id="${id}" x1="0" y1="0" x2="${to[0]}" y2="${to[1]}">${steps.join('')}</linearGradient>`;
}

export function glow(id: string, color: string, strength: number) {
  return `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity="${strength}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;
}

/** Mixes two colours written as #RRGGBB: `part` 0 gives the first, 1 the second. */
export function mix(from: string, to: string, part: number) {
  const [a, b] = [from, to].map((color) => Number.parseInt(color.slice(1), 16));
  const channel = (shift: number) => {
    const [low, high] = [((a ?? 0) >> shift) & 255, ((b ?? 0) >> shift) & 255];
    return Math.round(low + (high - low) * part) << shift;
  };
  return `#${(channel(16) + channel(8) + channel(0)).toString(16).padStart(6, '0')}`;
}

/** Mixes every colour of a drawing with one other, as night or distance does. `part` says how much. */
export const tinted = (drawn: string, toward: string, part: (color: string) => number) =>
  drawn
    .replaceAll('"#fff"', '"#FFFFFF"')
    .replace(/#[\da-f]{6}/gi, (color) => mix(color, toward, part(color)));

/** Replaces colours of a drawing. `swaps` names the old ones in small letters, as the icon package does. */
export const recolor = (drawn: string, swaps: Record<string, string>) =>
  drawn.replace(/#[\da-f]{6}/gi, (color) => swaps[color.toLowerCase()] ?? color);
