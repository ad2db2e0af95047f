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

export const mirrored = (drawn: string) => `<g transform="matrix(-1 0 0 1 300 0)">${drawn}</g>`;

/** What is drawn on the left, on both sides. */
export const both = (drawn: string) => drawn + mirrored(drawn);

/** From the shoulder to the wrist, 134 long; a sleeve takes the same line with a wider pen. */
export const ARM = 'M86 238Q58 302 52 366';

export const skins = {
  peach: '#F2B48C',
  ivory: '#F9D3B4',
  honey: '#DDA06C',
  umber: '#B0724A',
  cocoa: '#87553A',
} as const;

/** Also a portrait of its own, without what lies below the neck. */
export function head(color: string) {
  const dark = shade(color);
  const ear = `<circle cx="95" cy="134" r="11" fill="${color}"/><circle cx="94" cy="135" r="5" fill="${dark}"/>`;
  return `<rect x="131" y="172" width="38" height="54" rx="14" fill="${dark}"/>${both(ear)}<ellipse cx="150" cy="128" rx="56" ry="62" fill="${color}"/>`;
}

/** Nobody stands there bare, whatever they put on or off. */
const underwear = {
  boy: '<path d="M101 332H199L197 402H157L150 388 143 402H103Z" fill="#F4F5FF"/><path d="M101 332H199V341H101Z" fill="#A9AEDC"/>',
  girl: '<path d="M101 338H199L197 390H157L150 380 143 390H103Z" fill="#F4F5FF"/><path d="M103 242Q150 256 197 242L199 290Q150 300 101 290Z" fill="#F4F5FF"/><path d="M118 212V250M182 212V250" stroke="#F4F5FF" stroke-width="6"/>',
} as const;

export function skin(color: string, gender: keyof typeof underwear) {
  const dark = shade(color);
  const arm = `<path d="${ARM}" fill="none" stroke="${color}" stroke-width="27" stroke-linecap="round"/><circle cx="51" cy="376" r="16" fill="${color}"/><path d="M58 366q7 5 4 14" fill="none" stroke="${dark}" stroke-width="4" stroke-linecap="round"/>`;
  const foot = `<path d="M106 508H141V536Q141 541 135 541H88Q79 541 83 532 89 523 106 518Z" fill="${color}"/>`;
  return `<ellipse cx="150" cy="545" rx="94" ry="12" fill="#000" fill-opacity=".28"/>
<path d="M103 340H197L194 520H159L150 384 141 520H106Z" fill="${color}"/>${both(foot)}
<path d="M104 217Q150 203 196 217L202 300 198 352H102L98 300Z" fill="${color}"/>${both(arm)}
${head(color)}${underwear[gender]}`;
}
