import { colors } from '@/config/theme';
import { bust, mirrored, skins } from '../character/body';
import { type Expression, expression } from '../character/expressions';
import { shade, stroke } from '../character/fabric';
import { hairs } from '../character/hair';
import { back, type GestureName, palm, thumb } from '../character/hand';
import { shirt } from '../character/shirtCuts';
import { film, inFolder } from '../drawing';
import { mix } from '../svg';

/*
 * The poses that a user may have to copy on a photo. The other hand holds the phone, so each needs only
 * one, and no two differ in nothing but left and right, since phones mirror what they show.
 */

interface Person {
  skin: string;
  iris: string;
  hasLashes?: boolean;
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
  away: { elbow: [340, 292], wrist: [284, 168] },
  flexed: { elbow: [306, 252], wrist: [290, 158] },
  atCheek: { elbow: [296, 318], wrist: [280, 222], lean: -52 },
  atBrow: { elbow: [326, 234], wrist: [280, 168], lean: -52 },
  atEar: { elbow: [312, 262], wrist: [252, 194], lean: -10, isBehind: true },
  onHead: { elbow: [318, 186], wrist: [236, 72], lean: -80 },
  onForehead: { elbow: [316, 178], wrist: [206, 70], lean: -62 },
  overHead: { elbow: [256, 16], wrist: [86, 50], lean: -176, room: 20 },
  behindHead: { elbow: [322, 150], wrist: [196, 122], lean: -60, isBehind: true },
  aboveHead: { elbow: [318, 190], wrist: [190, 84], lean: 6, isBehind: true, room: 34 },
  underChin: { elbow: [220, 340], wrist: [176, 262], lean: -10 },
  belowChin: { elbow: [284, 330], wrist: [222, 240], lean: -86 },
  toChin: { elbow: [226, 350], wrist: [176, 302], lean: -6 },
  onChest: { elbow: [270, 334], wrist: [234, 290], lean: -68 },
  onHeart: { elbow: [276, 330], wrist: [220, 274], lean: -72 },
  acrossChest: { elbow: [268, 322], wrist: [164, 286], lean: -66 },
  raised: { elbow: [262, 176], wrist: [272, 92], room: 44 },
  offering: { elbow: [226, 336], wrist: [230, 238], lean: 70 },
} satisfies Record<string, Arm>;

type Hand = (skin: string) => string;

const front =
  (name: GestureName): Hand =>
  (skin) =>
    palm(name, skin);
const reverse =
  (name: GestureName): Hand =>
  (skin) =>
    back(name, skin);
const withThumb =
  (turn: number): Hand =>
  (skin) =>
    thumb(turn, skin);

type Pose = readonly [keyof typeof people, Expression, keyof typeof ARMS, Hand, 'right'?];

/** In the order of their ids. */
export const table: readonly Pose[] = [
  ['mia', 'wink', 'beside', front('two')],
  ['jonas', 'surprised', 'beside', front('five'), 'right'],
  ['finn', 'teeth', 'beside', withThumb(0)],
  ['yuna', 'tongue', 'beside', front('ring'), 'right'],
  ['ben', 'puffed', 'atCheek', reverse('one')],
  ['amara', 'asleep', 'onHead', reverse('flat'), 'right'],
  ['leo', 'stern', 'flexed', front('fist')],
  ['ida', 'laughing', 'beside', front('phone'), 'right'],
  ['finn', 'aside', 'atEar', front('flat')],
  ['jonas', 'kiss', 'beside', front('one'), 'right'],
  ['mia', 'winkLaughing', 'beside', front('three')],
  ['yuna', 'surprised', 'atBrow', front('flat'), 'right'],
  ['ben', 'calm', 'onChest', reverse('flat')],
  ['leo', 'tongue', 'aboveHead', front('two'), 'right'],
  ['jonas', 'puffed', 'beside', front('four')],
  ['ida', 'stern', 'underChin', reverse('fist'), 'right'],
  ['finn', 'laughing', 'beside', front('threeWithThumb')],
  ['amara', 'wink', 'beside', front('corner'), 'right'],
  ['mia', 'teeth', 'belowChin', reverse('flat')],
  ['yuna', 'asleep', 'beside', front('little'), 'right'],
  ['ben', 'stern', 'away', withThumb(190)],
  ['amara', 'aside', 'beside', withThumb(60), 'right'],
  ['leo', 'winkLaughing', 'behindHead', front('flat')],
  ['jonas', 'surprised', 'beside', front('pinch'), 'right'],
  ['ida', 'kiss', 'acrossChest', reverse('flat')],
  ['finn', 'laughing', 'overHead', reverse('flat'), 'right'],
  ['ben', 'puffed', 'onForehead', reverse('fist')],
  ['yuna', 'calm', 'beside', front('crossed'), 'right'],
  ['mia', 'tongue', 'offering', front('flat')],
  ['finn', 'kiss', 'toChin', front('one'), 'right'],
  ['leo', 'asleep', 'raised', front('flat')],
  ['ida', 'aside', 'onHeart', reverse('fist'), 'right'],
  ['jonas', 'teeth', 'aboveHead', front('five')],
];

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

const VIEW = 292;

/** `lowered` is 0 in the finished pose and 1 when the arm hangs down. */
export function scene([name, face, place, hand, side]: Pose, lowered = 0) {
  const who: Person = people[name];
  const to: Arm = ARMS[place];
  const rest = 1 - lowered;
  const between = (from: Point, until: Point): Point => [
    from[0] * rest * rest + 330 * 2 * rest * lowered + until[0] * lowered * lowered,
    from[1] + (until[1] - from[1]) * lowered,
  ];
  const arm = raisedArm(
    {
      elbow: between(to.elbow, HANGING.elbow),
      wrist: between(to.wrist, HANGING.wrist),
      lean: (to.lean ?? 0) * rest ** 3,
    },
    hand,
    who,
  );
  const drawnArm = side ? mirrored(arm) : arm;
  const drawn = [
    to.isBehind ? drawnArm : '',
    bust(who.skin),
    expression(lowered ? 'calm' : face, who),
    who.hair,
    side ? mirrored(idleArm(who)) : idleArm(who),
    shirt({ color: who.cloth, arms: '' }).worn,
    to.isBehind ? '' : drawnArm,
  ];
  const left = side ? 300 - 42 - VIEW : 42;
  const ground = `<rect width="250" height="250" fill="${mix(colors.second, colors.ground, 0.35)}"/><circle cx="125" cy="125" r="108" fill="${mix(colors.second, colors.ground, 0.2)}"/>`;
  return `${ground}<svg width="250" height="250" viewBox="${left} ${8 - (to.room ?? 0)} ${VIEW} ${VIEW}">${drawn.join('')}</svg>`;
}

/** The finished pose stays for most of the two seconds. Then the arm goes down and comes up again. */
const film2s = (pose: Pose) =>
  film(250, 250, {
    frames: [0, 0.45, 0.8, 1, 0.8, 0.45].map((lowered) => scene(pose, lowered)),
    frameTime: [1300, 80, 80, 380, 80, 80],
    ground: colors.second,
    scale: 2,
    colors: 64,
  });

export const poses = inFolder(
  'src/static/kycAction',
  Object.fromEntries(table.map((pose, at) => [`Action-${at + 1}.gif`, film2s(pose)])),
);
