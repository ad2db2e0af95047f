import { type Drawing, picture } from '../drawing';
import { shade } from './fabric';

/**
 * Every skin, face, hair and piece of clothing is drawn on this canvas, so that the game can stack them
 * without moving any. From bottom to top: skin, face, hair, trousers, hat, shoes, held things, shirt.
 */
export const CANVAS = { width: 300, height: 560 };

/** The game shows the character 300 high, on phones with up to three pixels for each unit. */
export const layer = (drawn: string): Drawing =>
  picture(CANVAS.width, CANVAS.height, drawn, (300 * 3) / CANVAS.height);

/** Shops show a garment that nobody wears, so its inside is drawn too. */
export interface Garment {
  worn: string;
  listed: string;
}

export const mirrored = (drawn: string) => `<g transform="matrix(-1 0 0 1 300 0)">${drawn}</g>`;

/** Draws the left side and mirrors it to the right. */
export const both = (drawn: string) => drawn + mirrored(drawn);

/** The line of the left arm from shoulder to wrist, 130 long. Sleeves follow it with a wider stroke. */
export const ARM = 'M88 242Q62 302 55 366';

/** Enlarges the head and all that it wears, after they were drawn at a smaller size. */
export const onHead = (drawn: string) =>
  `<g transform="matrix(1.080 0 0 1.080 -12 -7)">${drawn}</g>`;

export const skins = {
  peach: '#F2B48C',
  ivory: '#F9D3B4',
  honey: '#DDA06C',
  umber: '#B0724A',
  cocoa: '#87553A',
} as const;

export function head(color: string) {
  const ear = `<circle cx="95" cy="134" r="11" fill="${color}"/><circle cx="94" cy="135" r="5" fill="${shade(color)}"/>`;
  return onHead(`${both(ear)}<ellipse cx="150" cy="128" rx="56" ry="62" fill="${color}"/>`);
}

export const bust = (color: string) =>
  `<rect x="130" y="176" width="40" height="56" rx="14" fill="${shade(color)}"/>${head(color)}`;

/** Shows only while a character has no shirt or trousers on: every neckline covers it. */
const underwear =
  '<path d="M104 218Q110 262 150 264 190 262 196 218L198 352H102Z" fill="#E4E8FA"/><path d="M101 338H199L197 404H157L150 390 143 404H103Z" fill="#BCC3E8"/>';

export const GROUND_SHADOW =
  '<ellipse cx="150" cy="545" rx="94" ry="12" fill="#000" fill-opacity=".28"/>';

/** A body for people whose arms are drawn in another pose. */
export function armless(color: string) {
  const foot = `<path d="M106 508H141V533Q141 538 135 538H88Q79 538 83 530 89 522 106 518Z" fill="${color}"/>`;
  return `<path d="M103 340H197L194 520H161L150 380 139 520H106Z" fill="${color}"/>${both(foot)}<path d="M104 217Q150 203 196 217L202 300 198 352H102L98 300Z" fill="${color}"/>${bust(color)}`;
}

export const fist = (x: number, y: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="16" fill="${color}"/><path d="M${x + 7} ${y - 10}q7 5 4 14" fill="none" stroke="${shade(color)}" stroke-width="4" stroke-linecap="round"/>`;

export function skin(color: string) {
  const arm = `<path d="${ARM}" fill="none" stroke="${color}" stroke-width="27" stroke-linecap="round"/>${fist(54, 376, color)}`;
  return GROUND_SHADOW + armless(color) + both(arm) + underwear;
}
