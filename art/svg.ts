import { icons as emojis } from '@iconify-json/fluent-emoji-flat';
import { icons as lines } from '@iconify-json/ph';
import { colors } from '@/config/theme';

export interface Place {
  x?: number;
  y?: number;
  size: number;
  opacity?: number;
}

/** Puts something drawn on a square of `side` where it belongs. */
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

/** A flat coloured drawing of an object, a face, a building. */
export const emoji = (name: string, given: Place) => icon(emojis, name, given);

/** An icon of one colour. Names end in the kind of drawing: `-bold`, `-fill`, `-duotone`. */
export const sign = (name: string, given: Place & { color?: string }) =>
  `<g color="${given.color ?? colors.text}">${icon(lines, name, given)}</g>`;

interface Lettering {
  x: number;
  /** The height of the letters' feet. */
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

/** A gradient from one corner to another, in parts of the shape that it fills. */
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

/** The colour on the way from one to another, both written as #RRGGBB. */
export function mix(from: string, to: string, part: number) {
  const [a, b] = [from, to].map((color) => Number.parseInt(color.slice(1), 16));
  const channel = (shift: number) => {
    const [low, high] = [((a ?? 0) >> shift) & 255, ((b ?? 0) >> shift) & 255];
    return Math.round(low + (high - low) * part) << shift;
  };
  return `#${(channel(16) + channel(8) + channel(0)).toString(16).padStart(6, '0')}`;
}

/** The same drawing with each colour on the way to another, as things look at night or from afar. */
export const tinted = (drawn: string, toward: string, part: (color: string) => number) =>
  drawn
    .replaceAll('"#fff"', '"#FFFFFF"')
    .replace(/#[\da-f]{6}/gi, (color) => mix(color, toward, part(color)));

/** The same drawing in other colours. */
export const recolor = (drawn: string, swaps: Record<string, string>) =>
  drawn.replace(/#[\da-f]{6}/gi, (color) => swaps[color.toLowerCase()] ?? color);
