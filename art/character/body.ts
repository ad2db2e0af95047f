import { type Drawing, picture } from '../drawing';
import { shade } from './fabric';

/**
 * Every layer of a character is drawn on this canvas, so that any skin, face, hair and clothing
 * fit each other. From below: skin, face, hair, trousers, hat, shoes, what the hands hold, shirt.
 */
export const CANVAS = { width: 300, height: 560 };

/** Sharp on a phone that shows the character 300 high with three pixels for each unit. */
export const layer = (drawn: string): Drawing =>
  picture(CANVAS.width, CANVAS.height, drawn, (300 * 3) / CANVAS.height);

/** A piece of clothing on the character, and as shops show it: empty, so that one sees into it. */
export interface Garment {
  worn: string;
  listed: string;
}

export const mirrored = (drawn: string) => `<g transform="matrix(-1 0 0 1 300 0)">${drawn}</g>`;

/** What is drawn on the left, on both sides. */
export const both = (drawn: string) => drawn + mirrored(drawn);

/** From the shoulder to the wrist, 130 long; a sleeve takes the same line with a wider pen. */
export const ARM = 'M88 242Q62 302 55 366';

/** The head, and all that it wears, is drawn smaller than it is. */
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

/** The head on its neck, as in a portrait. */
export const bust = (color: string) =>
  `<rect x="130" y="176" width="40" height="56" rx="14" fill="${shade(color)}"/>${head(color)}`;

/** Nobody stands there bare, whatever is missing. No neckline is low enough to show it. */
const underwear =
  '<path d="M104 218Q110 262 150 264 190 262 196 218L198 352H102Z" fill="#E4E8FA"/><path d="M101 338H199L197 404H157L150 390 143 404H103Z" fill="#BCC3E8"/>';

export const GROUND_SHADOW =
  '<ellipse cx="150" cy="545" rx="94" ry="12" fill="#000" fill-opacity=".28"/>';

/** Legs, feet, trunk and head, for those whose arms do something. */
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
