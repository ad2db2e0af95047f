/*
 * Supplies the building blocks of the character art: tones of a colour, clipped cloth, strokes,
 * repeating patterns and small ornaments. Apart from the tones and the number helper `steps`, the
 * functions return SVG strings that callers join or pass to `cloth` as its `drawn` part. Patterns
 * run across the canvas between two heights and rely on `cloth` to trim them. Ornaments are drawn
 * around the origin, then moved to x, y and scaled.
 */
import { mix } from '../svg';

/** A darker tone of the colour. */
export const shade = (color: string, part = 0.16) => mix(color, '#3A1040', part);

export const light = (color: string, part = 0.35) => mix(color, '#FFFFFF', part);

/** Darkens whatever colour lies below it. */
export const SHADOW = 'fill="#3A1040" fill-opacity=".12"';

/**
 * A shape of cloth; `drawn` is cut off at its edges. Use `fill-opacity`, never `opacity`, in what is drawn:
 * the renderer fails on a group with opacity that lies outside the picture, as happens in close-ups.
 */
export function cloth(outline: string, color: string, drawn = '') {
  // The id comes from the outline without its spaces and signs: "M0 0H9" gives "cM00H9". Equal
  // outlines share an id, which does no harm because their clips are equal too. Different outlines
  // in one picture must differ in letters or digits, not just in separators.
  const id = `c${outline.replace(/\W/g, '')}`;
  return `<path d="${outline}" fill="${color}"/><clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">${drawn}</g>`;
}

/**
 * Without `fill="none"` an open curve would be filled with black. The round ends reach half the
 * width beyond the path.
 */
export const stroke = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const dot = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/**
 * Includes `to` only if a step lands on it: from 0 to 10 by 4 gives 0, 4, 8. If `to` lies at least
 * a little below `from`, the list is empty. `step` must be positive.
 */
export const steps = (from: number, to: number, step: number) =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, at) => from + at * step);

/** Like all patterns here it is wider than any garment, since `cloth` cuts it off. */
export const stripes = (color: string, from: number, to: number, step = 22, width = 10) =>
  `<path d="${steps(from, to, step)
    .map((y) => `M20 ${y}Q150 ${y + 14} 280 ${y}`)
    .join('')}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

/**
 * Upright lines spread from the middle, five to each side: a step of 26 puts eleven of them from
 * 20 to 280, just as wide as the level ones. All lines share one path, so the half-transparent
 * stroke doesn't get darker where they cross.
 */
export const checks = (color: string, from: number, to: number, step = 26) =>
  `<path d="${steps(from, to, step)
    .map((y) => `M20 ${y}H280`)
    .join('')}${steps(150 - 5 * step, 150 + 5 * step, step)
    .map((x) => `M${x} ${from - 20}V${to + 20}`)
    .join('')}" stroke="${color}" stroke-opacity=".55" stroke-width="${step * 0.4}"/>`;

/** Repeats a small drawing in rows, every second one moved by half a step. */
export const scattered = (
  drawn: (x: number, y: number) => string,
  from: number,
  to: number,
  step = 24,
) =>
  steps(from, to, step)
    .flatMap((y, row) =>
      steps(150 - 5 * step + (row % 2) * (step / 2), 150 + 5 * step, step).map((x) => drawn(x, y)),
    )
    .join('');

/**
 * Like the next four ornaments it is drawn for a size of 20, so a size of 10 halves it, strokes
 * included.
 */
export const heart = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size / 20})" d="M0 9C-14 0-11-10-5-10-2-10 0-7 0-5 0-7 2-10 5-10 11-10 14 0 0 9Z" fill="${color}"/>`;

export const spark = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size / 20})" d="M0-10Q1.500-1.500 10 0 1.500 1.500 0 10-1.500 1.500-10 0-1.500-1.500 0-10Z" fill="${color}"/>`;

export const fiveStar = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size / 20})" d="M0-10 2.900-3.500 10-2.800 4.600 1.900 6.200 9 0 5.300-6.200 9-4.600 1.900-10-2.800-2.900-3.500Z" fill="${color}" stroke="${color}" stroke-width="2" stroke-linejoin="round"/>`;

/**
 * Five petals, 72 degrees apart, turn around the flower's own middle. The middle is painted last
 * and covers the place where they meet.
 */
export const flower = (x: number, y: number, size: number, color: string, middle = '#FFC857') =>
  `<g transform="translate(${x} ${y}) scale(${size / 20})">${[0, 72, 144, 216, 288]
    .map((turn) => `<circle cy="-5.500" r="4.600" transform="rotate(${turn})" fill="${color}"/>`)
    .join('')}<circle r="3.200" fill="${middle}"/></g>`;

/**
 * From back to front: the setting, widened by 2 all round by its stroke, then the stone, then a
 * lighter upper half that makes it look cut.
 */
export const jewel = (x: number, y: number, size: number, color: string, setting = '#FFC857') =>
  `<g transform="translate(${x} ${y}) scale(${size / 20})"><path d="M0-12 9 0 0 12-9 0Z" fill="${setting}" stroke="${setting}" stroke-width="4" stroke-linejoin="round"/><path d="M0-10 7.500 0 0 10-7.500 0Z" fill="${color}"/><path d="M0-10 7.500 0H-7.500Z" fill="${light(color, 0.45)}"/></g>`;

/**
 * Drawn 40 wide, unlike the other ornaments, so it is divided by 40 and `size` is again its width.
 */
export const bow = (x: number, y: number, size: number, color: string) =>
  `<g transform="translate(${x} ${y}) scale(${size / 40})"><path d="M0 0C-8-14-20-14-20-8V8C-20 14-8 12 0 0 8-14 20-14 20-8V8C20 14 8 12 0 0Z" fill="${color}"/><path d="M-3 0C-9-3-14-3-17-1M3 0C9-3 14-3 17-1" stroke="${shade(color, 0.3)}" stroke-width="2.500" stroke-linecap="round" fill="none"/><circle r="5" fill="${shade(color, 0.22)}"/></g>`;

interface Metal {
  light: string;
  base: string;
  deep: string;
}
export const steel: Metal = { light: '#E9EEFA', base: '#B4BEDA', deep: '#7F8BB3' };
/**
 * `base` repeats the default `middle` of `flower` and `setting` of `jewel`, which are written out
 * there; a change here doesn't reach them.
 */
export const gold: Metal = { light: '#FFE9A8', base: '#FFC857', deep: '#DB9430' };
