/*
 * Draws the ready-made faces, five for boys and five for girls, and a plain sleeping one. Each is
 * a string of SVG fragments, joined in the order of painting, and the two lists are enlarged once,
 * when the module loads. Fragments lie in the head's smaller coordinates, before `onHead`. Some
 * show only the left side and others both, so check which before passing one to `both`;
 * `expressions.ts` builds on the same pieces.
 */
import { both, mirrored, onHead } from './body';
import { dot, fiveStar, light, stroke } from './fabric';

export const INK = '#2B2140';
export const LIPS = '#7A2A35';
export const BROW = '#4A2C2A';

/**
 * The left eye only. The iris sits 4 below the middle of the dark oval, so more dark shows above
 * it, and there the glint is placed.
 */
export const eye = (color: string) =>
  `<ellipse cx="129" cy="134" rx="7.500" ry="9.500" fill="${INK}"/><ellipse cx="129" cy="138" rx="5" ry="5" fill="${color}"/>`;

/** Not mirrored like the eyes: the light falls on both from the same side. */
const glints = dot(131.5, 130, 2.8, '#fff') + dot(173.5, 130, 2.8, '#fff');
const eyes = (color: string) => both(eye(color)) + glints;

export const lashes = stroke('M121 128l-7-4M120 134l-7-1', INK, 3);
/**
 * Already holds both sides. Mirroring it again would lay the half-transparent red twice and make
 * it darker.
 */
export const cheeks = both(
  '<ellipse cx="112" cy="151" rx="9" ry="7.500" fill="#FF6F6A" fill-opacity=".38"/>',
);
export const nose =
  '<path d="M147 145q4 4 7 0" fill="none" stroke="#5A1F2E" stroke-opacity=".4" stroke-width="3.500" stroke-linecap="round"/>';
/**
 * Both sides are listed, each pair adding up to 300: 106 and 194, 113 and 187, 119 and 181. It
 * must not be mirrored.
 */
const freckles = [
  [106, 146],
  [113, 143],
  [119, 148],
  [181, 148],
  [187, 143],
  [194, 146],
]
  .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="1.900" fill="#5A1F2E" fill-opacity=".45"/>`)
  .join('');

const brows = (left: string, width = 5) => both(stroke(left, BROW, width));
const smile = stroke('M134 159q16 13 32 0', LIPS, 5);
const grin = `<path d="M131 156Q150 161 169 156 168 177 150 177 132 177 131 156Z" fill="${LIPS}"/><path d="M134 157Q150 161 166 157L165 163Q150 167 135 163Z" fill="#fff"/><path d="M140 173Q150 166 160 173 150 179 140 173Z" fill="#F0717F"/>`;
const lips = (color: string) =>
  `<path d="M133 156Q142 159 150 157 158 159 167 156 162 173 150 173 138 173 133 156Z" fill="${color}"/><path d="M136 158Q150 169 164 158" stroke="${LIPS}" stroke-width="2.500" fill="none" stroke-linecap="round"/>`;
const laugh = `<path d="M135 156Q150 161 165 156 163 174 150 174 137 174 135 156Z" fill="${LIPS}"/><path d="M141 170Q150 163 159 170 150 177 141 170Z" fill="#FF8F9A"/>`;
/**
 * The left eye, arched upwards as in a smile; `sleeping` and `resting` curve downwards instead.
 */
export const closedEye = stroke('M120 136q9-9 18 0', INK, 4.5);

/**
 * Must follow the eyes, as the lenses lay a faint white over them. The bridge crosses the middle,
 * so it stands outside `both` and joins the rims, which end at 145 and 155.
 */
export const glasses = `${both('<circle cx="128" cy="135" r="17" fill="#fff" fill-opacity=".22"/><circle cx="128" cy="135" r="17" fill="none" stroke="#FFC857" stroke-width="4"/><path d="M111 132 98 128" stroke="#FFC857" stroke-width="4" stroke-linecap="round"/>')}<path d="M144 133Q150 129 156 133" stroke="#FFC857" stroke-width="4" fill="none"/>`;

/**
 * The lenses are opaque, so a face with them needs no eyes.
 */
const sunglasses = `${both('<path d="M104 124H146Q148 148 128 150 108 150 104 124Z" fill="#2B2140"/><path d="M110 128H122L114 142Q110 136 110 128Z" fill="#8B6CFF"/><path d="M106 126 96 124" stroke="#2B2140" stroke-width="5" stroke-linecap="round"/>')}<path d="M142 126H158" stroke="#2B2140" stroke-width="5"/>`;

/**
 * The winking face adds a single glint by hand, because `glints` would put one on the closed eye
 * as well. A new face belongs at the end, or the style numbers of those after it shift.
 */
const boys = [
  eyes('#6B4226') + cheeks + nose + smile + brows('M118 118q10-8 20-2'),
  eyes('#3F7FD0') + freckles + nose + grin + brows('M117 116q10-6 21 1'),
  `${eye('#2B9C8D')}${dot(131.5, 130, 2.8, '#fff')}${mirrored(closedEye)}${cheeks}${nose}${stroke('M135 158q12 14 32-2', LIPS, 5)}${stroke('M117 113q10-8 21-1M163 120q10-4 19 2', BROW, 5)}`,
  eyes('#5C5F8F') + glasses + cheeks + nose + smile + brows('M118 111q10-7 20-2'),
  sunglasses + nose + grin + brows('M112 113q14-8 28-1', 6),
];

/**
 * A crescent over each eye. Its lower edge rises to 123.5 and the eye begins at 124.5, so it can
 * be painted after the eye without covering it.
 */
const shadow = (color: string) =>
  both(`<path d="M117 128Q129 112 141 128 129 119 117 128Z" fill="${color}"/>`);

/**
 * The third face gives lashes to the open left eye alone; the closed right eye brings its own,
 * mirrored together with it.
 */
const girls = [
  eyes('#6B4226') + both(lashes) + cheeks + nose + laugh + brows('M119 116q9-6 18-2', 4),
  eyes('#2B9C8D') + both(lashes) + freckles + cheeks + nose + grin + brows('M119 115q9-6 18-2', 4),
  `${eye('#8B5BD6')}${dot(131.5, 130, 2.8, '#fff')}${lashes}${mirrored(closedEye + stroke('M120 137l-6 3M126 133l-5-3', INK, 3))}${cheeks}${nose}${stroke('M136 158q12 13 30-1', LIPS, 5)}${brows('M119 114q9-6 18-2', 4)}`,
  `${eyes('#3F7FD0')}${both(lashes)}${shadow('#B79BFF')}${cheeks}${nose}${lips('#C2336B')}${brows('M118 111q9-6 19-2', 4)}`,
  `${eyes('#DB9430')}${both(lashes)}${shadow('#FFC857')}${cheeks}${fiveStar(110, 150, 10, light('#FFC857'))}${fiveStar(190, 150, 10, light('#FFC857'))}${nose}${lips('#D63B55')}${brows('M118 111q9-6 19-2', 4)}`,
];

/** A sleeping face in a darker tone of the skin, for pictures that offer nothing but a skin colour. */
export const resting = (color: string, gender: 'boy' | 'girl') => {
  // A girl's face gets one extra lash at each eye. The lines take `color` as it is, so the caller
  // must pass a tone that stands out from the skin.
  const lines = gender === 'girl' ? 'M120 133q9 9 18 0M121 138l-5 4' : 'M120 133q9 9 18 0';
  return onHead(both(stroke(lines, color, 4.5)) + stroke('M138 160q12 9 24 0', color, 4.5));
};

/** In the order of the style numbers. Brows have one colour that suits every skin and hair. */
export const faces = { boy: boys.map(onHead), girl: girls.map(onHead) } as const;
