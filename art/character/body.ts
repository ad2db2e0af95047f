import { type Drawing, picture } from '../drawing';
import { mix } from '../svg';

/**
 * Every layer of a character is drawn on this canvas, so that any skin, face, hair and clothing
 * fit each other. From below: skin, face, hair, trousers, hat, shoes, what the hands hold, shirt.
 */
const CANVAS = { width: 300, height: 560 };

export const layer = (drawn: string): Drawing => picture(CANVAS.width, CANVAS.height, drawn, 2);

/** Softly darker, for what lies in shade. */
export const shade = (color: string, part = 0.16) => mix(color, '#3A1040', part);

/** Both arms, from shoulder to wrist; a sleeve takes the same line with a wider pen. */
export const ARMS = ['M86 212Q58 280 67 346', 'M214 212Q242 280 233 346'] as const;

export const skins = {
  peach: '#F2B48C',
  ivory: '#F9D3B4',
  honey: '#D99A66',
  umber: '#A5683F',
  cocoa: '#75452B',
} as const;

/** Also a portrait of its own, without what lies below the neck. */
export function head(color: string) {
  const dark = shade(color);
  return `<rect x="131" y="150" width="38" height="50" rx="14" fill="${dark}"/>
<circle cx="95" cy="108" r="11" fill="${color}"/><circle cx="205" cy="108" r="11" fill="${color}"/>
<circle cx="94" cy="109" r="5" fill="${dark}"/><circle cx="206" cy="109" r="5" fill="${dark}"/>
<ellipse cx="150" cy="102" rx="55" ry="62" fill="${color}"/>`;
}

export function skin(color: string) {
  const arms = ARMS.map(
    (line) =>
      `<path d="${line}" fill="none" stroke="${color}" stroke-width="27" stroke-linecap="round"/>`,
  );
  return `<ellipse cx="150" cy="541" rx="94" ry="13" fill="#000" fill-opacity=".28"/>
<path d="M102 318H198L194 520H160L150 352 140 520H106Z" fill="${color}"/>
<path d="M104 192Q150 176 196 192L200 336H100Z" fill="${color}"/>
${arms.join('')}<circle cx="68" cy="354" r="16" fill="${color}"/><circle cx="232" cy="354" r="16" fill="${color}"/>
<path d="M73 345q7 4 5 14M227 345q-7 4-5 14" fill="none" stroke="${shade(color)}" stroke-width="4" stroke-linecap="round"/>
${head(color)}`;
}
