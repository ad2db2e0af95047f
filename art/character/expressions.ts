/*
 * Composes a face for a named expression out of SVG fragments for eyes, brows, cheeks, nose and
 * mouth. `expression` picks the recipe by name, hands it the person's features and enlarges the
 * joined result once. Fragments that depend on skin or iris are functions, the rest are constants.
 * The order in which a recipe joins them is the order of painting, so glints must follow the eye
 * on which they lie.
 */
import { both, mirrored, onHead } from './body';
import { dot, shade, stroke } from './fabric';
import { BROW, cheeks, closedEye, eye, INK, LIPS, lashes, nose } from './faces';

export interface Features {
  skin: string;
  iris: string;
  hasLashes?: boolean;
}

/**
 * Gives the left eye only, without its glint. Callers mirror it with `both`, or use it alone
 * beside a closed eye.
 */
const open = ({ iris, hasLashes }: Features) => eye(iris) + (hasLashes ? lashes : '');
/** The light falls on both eyes from the same side, so it isn't mirrored. */
const glint = (x: number) => dot(x, 130, 2.8, '#fff');
const eyes = (features: Features) => both(open(features)) + glint(131.5) + glint(173.5);

const wide = ({ iris }: Features) =>
  `${both(`<circle cx="129" cy="133" r="13" fill="#fff"/>${dot(129, 133, 8, INK)}${dot(129, 135, 4.5, iris)}`)}${glint(131.5)}${glint(173.5)}`;

/** Only one eye is closed, tightly, so that nobody takes it for a blink. */
const wink = stroke('M160 128 181 136 160 143', INK, 5);

const closed = both(closedEye);
const sleeping = both(stroke('M119 132q10 10 20 0', INK, 5));

/**
 * Not built with `both`, since mirrored pupils would look in opposite directions. Both are moved 6
 * to the right: with a radius of 7 they end 13 from the eye's middle, exactly at the edge of the
 * white.
 */
const aside = ({ iris }: Features) =>
  [129, 171]
    .map(
      (x) =>
        `<ellipse cx="${x}" cy="134" rx="13" ry="10" fill="#fff"/>${dot(x + 6, 134, 7, INK)}${dot(x + 6.5, 135.5, 3.8, iris)}`,
    )
    .join('');

const brows = both(stroke('M118 117q10-7 20-2', BROW, 5));
const raisedBrows = both(stroke('M117 105q11-10 22-2', BROW, 5));
const frown = both(stroke('M115 113Q128 115 140 123', BROW, 6));

const smile = stroke('M132 159q18 15 36 0', LIPS, 5);
const teeth = `<path d="M125 154Q150 162 175 154 174 178 150 179 126 178 125 154Z" fill="#fff" stroke="${LIPS}" stroke-width="4" stroke-linejoin="round"/><path d="M128 166Q150 172 172 166M141 159V177M159 159V177" stroke="${LIPS}" stroke-opacity=".35" stroke-width="2" fill="none"/>`;
const ringMouth = `<ellipse cx="150" cy="168" rx="13" ry="16" fill="${LIPS}"/><path d="M140 176Q150 168 160 176 156 184 150 184 144 184 140 176Z" fill="#F0717F"/>`;
const laugh = `<path d="M126 153Q150 160 174 153 173 184 150 185 127 184 126 153Z" fill="${LIPS}"/><path d="M131 155Q150 161 169 155L168 161Q150 166 132 161Z" fill="#fff"/><path d="M135 176Q150 164 165 176 160 184 150 184 140 184 135 176Z" fill="#F0717F"/>`;
const tongue = `<path d="M139 163H161V178A11 11 0 0 1 139 178Z" fill="#FF7F8E"/><path d="M150 166V176" stroke="#C9485C" stroke-width="2.500" stroke-linecap="round"/>${stroke('M128 158Q150 170 172 158', LIPS, 5)}`;
const kiss = `<path d="M143 157Q150 153 154 158 160 161 154 165 160 169 154 173 149 178 143 173 147 165 143 157Z" fill="#D9475F"/><path d="M145 165H153" stroke="${LIPS}" stroke-width="2.500" stroke-linecap="round"/>`;
const flat = stroke('M135 164H165', LIPS, 5.5);
const crooked = stroke('M138 166Q156 167 170 155', LIPS, 5.5);

/**
 * The cheeks reach out to x = 81, past the head, whose edge lies at 94 where it is widest. They
 * therefore need the same skin colour as the head, or they would show as separate patches.
 */
const puffed = ({ skin }: Features) =>
  `${both(`<ellipse cx="105" cy="157" rx="24" ry="21" fill="${skin}"/><ellipse cx="104" cy="157" rx="15" ry="12" fill="#FF6F6A" fill-opacity=".5"/>${stroke('M128 146Q134 157 127 168', shade(skin, 0.3), 3.5)}`)}${stroke('M143 163H157', LIPS, 6)}`;

/** Faces that anybody can copy in front of a camera. */
const drawings = {
  calm: (who) => eyes(who) + brows + cheeks + nose + smile,
  teeth: (who) => eyes(who) + brows + cheeks + nose + teeth,
  wink: (who) => open(who) + glint(131.5) + wink + brows + cheeks + nose + smile,
  // Mirroring swaps the sides: the closed eye moves from 160–181 to 119–140 and the open one to
  // the right. The glint is added after that, at the right eye's own place, so that it isn't
  // mirrored too.
  winkLaughing: (who) => mirrored(open(who) + wink) + glint(173.5) + brows + cheeks + nose + laugh,
  surprised: (who) => wide(who) + raisedBrows + nose + ringMouth,
  tongue: (who) => eyes(who) + brows + cheeks + nose + tongue,
  puffed: (who) => eyes(who) + brows + puffed(who) + nose,
  asleep: () => sleeping + brows + cheeks + nose + flat,
  laughing: () => closed + raisedBrows + cheeks + nose + laugh,
  kiss: () => closed + brows + cheeks + nose + kiss,
  stern: (who) => eyes(who) + frown + nose + flat,
  aside: (who) => aside(who) + raisedBrows + cheeks + nose + crooked,
} satisfies Record<string, (who: Features) => string>;

/**
 * `satisfies` checks the recipes but keeps their keys, so a new entry there extends this type by
 * itself.
 */
export type Expression = keyof typeof drawings;

export const expression = (name: Expression, who: Features) => onHead(drawings[name](who));
