/*
 * Draws each garment as a string of SVG shapes, in the coordinates of the 300 by 560 character
 * canvas. The shapes are painted from back to front, and folds, hems and undersides take a darker
 * tone of the garment's own colour.
 */
import { ARMS, shade } from './body';

/**
 * `pathLength` counts the line as 100 units, so `length` is a percentage: 34 colours about the
 * upper third of an arm and 100 the whole. The gap of 200 is longer than the line, so no second
 * dash appears near the wrist.
 */
const sleeve = (line: string, color: string, length: number) =>
  `<path d="${line}" fill="none" stroke="${color}" stroke-width="42" stroke-linecap="round" pathLength="100" stroke-dasharray="${length} 200"/>`;

/** A shirt with short or long sleeves; what is printed on it lies around 150, 256. */
export function shirt(color: string, print = '', sleeves = 34) {
  const dark = shade(color, 0.22);
  // Sleeves come first so that the body of the shirt hides their round ends at the shoulders; the
  // print comes last, on top.
  return `${ARMS.map((line) => sleeve(line, shade(color, 0.08), sleeves)).join('')}
<path d="M112 184Q150 206 188 184L216 196Q222 200 220 216L207 262V344Q150 354 93 344V262L80 216Q78 200 84 196Z" fill="${color}"/>
<path d="M112 184Q150 206 188 184L196 187Q150 224 104 187Z" fill="${dark}"/>
<path d="M93 332Q150 342 207 332V344Q150 354 93 344Z" fill="${dark}"/>${print}`;
}

export const trousers = (color: string) =>
  `<path d="M97 318H203L208 500H159L150 372 141 500H92Z" fill="${color}"/><path d="M150 372 159 500H165L156 360Z" fill="${shade(color)}"/><path d="M92 488H142L141 500H92ZM158 488H208V500H159Z" fill="${shade(color)}"/>`;

export const skirt = (color: string) =>
  `<path d="M98 318H202L222 420Q150 440 78 420Z" fill="${color}"/><path d="M122 342 113 420M150 342V424M178 342 187 420" stroke="${shade(color)}" stroke-width="5" stroke-linecap="round"/>`;

export function sneakers(color: string, sole: string) {
  const shoe = `<path d="M94 486H142V526H70Q68 510 82 504 92 500 94 486Z" fill="${color}"/><path d="M68 524H143V532Q143 538 137 538H76Q66 538 68 524Z" fill="${sole}"/><path d="M92 504l12 6M86 510l12 6" stroke="${sole}" stroke-width="4" stroke-linecap="round"/>`;
  return `${shoe}<g transform="matrix(-1 0 0 1 300 0)">${shoe}</g>`;
}
