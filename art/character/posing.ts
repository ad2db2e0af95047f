import { colors } from '@/config/theme';
import { mix, type Place } from '../svg';
import { bust, CANVAS, mirrored, skins } from './body';
import { type Expression, expression, type Features } from './expressions';
import { shade, stroke } from './fabric';
import { hairs } from './hair';
import { back, type GestureName, palm, thumbFist } from './hand';
import { shirt } from './shirtCuts';

/* People who show something with a hand and their face. */

interface Person extends Features {
  hair?: string;
  cloth: string;
}

const [long, tails, bob, wavy] = hairs.girl;
const [short, spiky, curls, quiff] = hairs.boy;
const BROWN = '#6B4226';
const GREEN = '#2B9C8D';

const people = {
  mia: { skin: skins.peach, iris: BROWN, hasLashes: true, hair: long, cloth: colors.action },
  jonas: { skin: skins.umber, iris: BROWN, hair: curls, cloth: colors.coin },
  finn: { skin: skins.ivory, iris: '#3F7FD0', hair: quiff, cloth: '#6FB4FF' },
  yuna: { skin: skins.honey, iris: BROWN, hasLashes: true, hair: bob, cloth: '#FF8FB8' },
  ben: { skin: skins.peach, iris: GREEN, hair: short, cloth: '#E4E8FA' },
  amara: { skin: skins.cocoa, iris: BROWN, hasLashes: true, hair: wavy, cloth: '#FF9F5A' },
  leo: { skin: skins.honey, iris: '#5C5F8F', hair: spiky, cloth: colors.danger },
  ida: { skin: skins.ivory, iris: GREEN, hasLashes: true, hair: tails, cloth: '#3F7FD0' },
} satisfies Record<string, Person>;

type Point = readonly [x: number, y: number];

/** Where the left arm is, on the canvas of all characters. */
interface Arm {
  elbow: Point;
  wrist: Point;
  /** Degrees by which the hand leans outwards. */
  lean?: number;
  isBehind?: boolean;
  /** How much more of the picture is left free above the head. */
  room?: number;
}

const SHOULDER: Point = [206, 244];

/** The arm hangs down, and the hand is out of sight. */
const HANGING: Arm = { elbow: [246, 326], wrist: [268, 420] };

const ARMS = {
  beside: { elbow: [262, 334], wrist: [272, 224] },
  away: { elbow: [352, 240], wrist: [288, 168] },
  aside: { elbow: [250, 334], wrist: [252, 228] },
  flexed: { elbow: [306, 252], wrist: [290, 158] },
  atCheek: { elbow: [296, 318], wrist: [280, 222], lean: -52 },
  atBrow: { elbow: [326, 234], wrist: [280, 168], lean: -52 },
  atEar: { elbow: [316, 262], wrist: [262, 196], lean: -8 },
  onHead: { elbow: [318, 186], wrist: [236, 72], lean: -80 },
  onForehead: { elbow: [316, 178], wrist: [206, 70], lean: -62 },
  overHead: { elbow: [256, 16], wrist: [86, 50], lean: -176, room: 20 },
  behindHead: { elbow: [322, 150], wrist: [196, 122], lean: -60, isBehind: true },
  aboveHead: { elbow: [318, 190], wrist: [190, 84], lean: 6, isBehind: true, room: 34 },
  underChin: { elbow: [220, 340], wrist: [176, 262], lean: -10 },
  belowChin: { elbow: [284, 330], wrist: [222, 240], lean: -86 },
  toChin: { elbow: [226, 350], wrist: [174, 292], lean: -6 },
  onChest: { elbow: [270, 334], wrist: [234, 290], lean: -68 },
  onHeart: { elbow: [276, 330], wrist: [220, 274], lean: -72 },
  acrossChest: { elbow: [268, 322], wrist: [164, 286], lean: -66 },
  raised: { elbow: [262, 176], wrist: [272, 92], room: 44 },
  offering: { elbow: [226, 336], wrist: [230, 238], lean: 70 },
} satisfies Record<string, Arm>;

export type Hand = (skin: string) => string;

export const front =
  (name: GestureName): Hand =>
  (skin) =>
    palm(name, skin);
export const reverse =
  (name: GestureName): Hand =>
  (skin) =>
    back(name, skin);
export const withThumb =
  (turn: number): Hand =>
  (skin) =>
    thumbFist(turn, skin);

export interface Posing {
  who: keyof typeof people;
  face: Expression;
  arm: keyof typeof ARMS;
  hand: Hand;
  /** With the right arm instead of the left one. */
  isRight?: boolean;
}

/** Cloth around the upper end of an arm. */
const sleeve = (line: string, color: string) => {
  const cloth = shade(color, 0.08);
  const shoulder = `<path d="${line}" stroke="${cloth}" stroke-width="42" stroke-linecap="round" stroke-dasharray="0 999"/>`;
  return `${shoulder}<path d="${line}" stroke="${cloth}" stroke-width="42" stroke-dasharray="48 999"/>`;
};

function raisedArm({ elbow, wrist, lean = 0 }: Arm, hand: Hand, { skin, cloth }: Person) {
  const [from, bend, to] = [SHOULDER, elbow, wrist].map((point) => point.join(' '));
  const placed = `<g transform="translate(${to}) rotate(${lean})">${hand(skin)}</g>`;
  // Hand and face have the same colour: a darker edge parts them.
  const edge = `<clipPath id="face"><ellipse cx="150" cy="131" rx="62" ry="68"/></clipPath><g clip-path="url(#face)"><g stroke="${shade(skin, 0.3)}" stroke-width="5">${placed}</g></g>`;
  return [
    stroke(`M${from}L${bend}`, skin, 27),
    sleeve(`M${from}L${bend}`, cloth),
    stroke(`M${bend}L${to}`, skin, 26),
    edge + placed,
  ].join('');
}

const idleArm = ({ skin, cloth }: Person) => {
  const line = 'M94 244 66 322';
  return stroke(line, skin, 27) + sleeve(line, cloth);
};

/** Moves an arm from its pose to where it hangs, on a way that leads around the face. */
function lowered({ elbow, wrist, lean = 0 }: Arm, part: number): Arm {
  const rest = 1 - part;
  const between = ([x, y]: Point, [endX, endY]: Point): Point => [
    x * rest * rest + 330 * 2 * rest * part + endX * part * part,
    y + (endY - y) * part,
  ];
  return {
    elbow: between(elbow, HANGING.elbow),
    wrist: between(wrist, HANGING.wrist),
    lean: lean * rest ** 3,
  };
}

/** Lies behind everybody who poses. It has few colours, since animations with many are large. */
export const poseGround = ({ x = 0, y = 0, size }: Place) =>
  `<rect x="${x}" y="${y}" width="${size}" height="${size}" fill="${mix(colors.second, colors.ground, 0.35)}"/><circle cx="${x + size / 2}" cy="${y + size / 2}" r="${size * 0.43}" fill="${mix(colors.second, colors.ground, 0.2)}"/>`;

/** The width and height of the canvas's part that a picture shows. */
const VIEW = 292;

/**
 * Somebody down to the chest, on a square. `fall` is 0 in the finished pose and 1 when the arm hangs down
 * and the face is calm again.
 */
export function posing(pose: Posing, { x = 0, y = 0, size }: Place, fall = 0) {
  const who: Person = people[pose.who];
  const arm: Arm = ARMS[pose.arm];
  const turn = pose.isRight ? mirrored : (drawn: string) => drawn;
  const raised = turn(raisedArm(lowered(arm, fall), pose.hand, who));
  const drawn = [
    arm.isBehind ? raised : '',
    bust(who.skin),
    who.hair,
    // Above the hair, which would hide brows and full cheeks.
    expression(fall ? 'calm' : pose.face, who),
    turn(idleArm(who)),
    shirt({ color: who.cloth, arms: '' }).worn,
    arm.isBehind ? '' : raised,
  ];
  const left = pose.isRight ? CANVAS.width - 42 - VIEW : 42;
  return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="${left} ${8 - (arm.room ?? 0)} ${VIEW} ${VIEW}">${drawn.join('')}</svg>`;
}

/** Head and shoulders of somebody drawn on the canvas of all characters, on a square. */
export const closeView = (drawn: string, { x = 0, y = 0, size }: Place) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="31 16 238 238">${drawn}</svg>`;

/** A calm face, for documents. */
export function portrait(name: keyof typeof people, given: Place) {
  const who: Person = people[name];
  const top = shirt({ color: who.cloth }).worn;
  return closeView([bust(who.skin), who.hair, expression('calm', who), top].join(''), given);
}
