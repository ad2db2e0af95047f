import { colors } from '@/config/theme';
import { ARM, mirrored } from './body';
import { dot, fiveStar, gold, jewel, light, bow as ribbon, shade, spark, stroke } from './fabric';

/** Things are drawn upright around the place where a hand holds them. */
const sword = (blade: string, edge: string, hilt: string, grip: string) =>
  `<path d="M-9 24H9V134L0 156-9 134Z" fill="${blade}"/><path d="M0 24H9V134L0 156Z" fill="${edge}"/><rect x="-5" y="-26" width="10" height="48" rx="4" fill="${grip}"/><rect x="-24" y="16" width="48" height="11" rx="5.500" fill="${hilt}"/>${dot(0, -27, 8, hilt)}`;

const lantern = `<path d="M-14 26Q-14 4 0 4T14 26" fill="none" stroke="#8A91C4" stroke-width="5"/><path d="M-20 34 0 20 20 34Z" fill="#5C6296"/><rect x="-20" y="34" width="40" height="50" rx="5" fill="#FFE9A8"/><path d="M0 42Q14 58 9 70 0 80-9 70-14 58 0 42Z" fill="#FF9F45"/><path d="M0 56Q7 64 4 71 0 76-4 71-7 64 0 56Z" fill="#FFF6D8"/><path d="M-20 34V84M20 34V84" stroke="#5C6296" stroke-width="5"/><rect x="-24" y="82" width="48" height="10" rx="4" fill="#5C6296"/>`;

const bow = `<path d="M28-124V124" stroke="#F4F5FF" stroke-width="2.500"/>${stroke('M28-124Q22-104 6-84-8-50 0 0-8 50 6 84 22 104 28 124', '#3E9A5B', 9)}${stroke('M0-18V18', '#B5763F', 13)}${stroke('M6-84Q0-70-2-58M6 84Q0 70-2 58', gold.base, 9)}`;

const staff = `${stroke('M0-150V128', '#9C6238', 9)}${stroke('M-2-120V100', '#C4824A', 3)}${stroke('M-16-190Q-24-158 0-150 24-158 16-190', gold.base, 8)}${dot(0, -182, 15, colors.second)}${dot(-5, -187, 5, '#D5C8FF')}${spark(0, -214, 22, '#fff')}`;

const royalSword = `${sword('#BDEBFF', '#7CC4EE', gold.base, '#D63B55')}${stroke('M-24 22Q-32 30-28 38M24 22Q32 30 28 38', gold.base, 7)}${jewel(0, 21, 18, colors.action, gold.light)}${spark(-3, 80, 16, '#fff')}`;

const shield = `<path d="M-32-34Q-14-36 0-46 14-36 32-34 36 24 0 46-36 24-32-34Z" fill="${gold.base}"/><path d="M-25-27Q-12-29 0-37V37Q-28 20-25-27Z" fill="#E8505F"/><path d="M25-27Q12-29 0-37V37Q28 20 25-27Z" fill="#C2334C"/>${fiveStar(0, 0, 30, gold.light)}`;

interface Held {
  thing: string;
  /** How far it leans away from the body, in degrees. */
  lean: number;
  glove: string;
  cuff: string;
  girlGlove: string;
  other?: string;
  /** How it lies when it is shown by itself. */
  turn: number;
}

const all: Held[] = [
  {
    thing: sword('#D9A066', '#B5763F', '#8F4E2E', '#8F4E2E'),
    lean: -12,
    glove: '#8A91C4',
    cuff: '#747BB0',
    girlGlove: '#E884A8',
    turn: -135,
  },
  {
    thing: lantern,
    lean: 0,
    glove: '#B5763F',
    cuff: '#8F4E2E',
    girlGlove: '#FF8F7A',
    turn: 0,
  },
  {
    thing: bow,
    lean: 3,
    glove: '#3E9A5B',
    cuff: '#B5763F',
    girlGlove: '#3CCFAE',
    turn: 40,
  },
  {
    thing: staff,
    lean: 9,
    glove: '#5F41CC',
    cuff: gold.base,
    girlGlove: '#A98BFF',
    turn: 45,
  },
  {
    thing: royalSword,
    lean: -12,
    glove: gold.base,
    cuff: '#D63B55',
    girlGlove: '#FFF8EA',
    other: shield,
    turn: -135,
  },
];

const HAND = { x: 249, y: 376 };

const at = (drawn: string, lean: number) =>
  `<g transform="translate(${HAND.x} ${HAND.y}) rotate(${lean})">${drawn}</g>`;

/** The right hand, closed; the sleeve may cover its cuff. */
const glove = (color: string, cuff: string) =>
  `${mirrored(`<path d="${ARM}" fill="none" stroke="${cuff}" stroke-width="33" stroke-dasharray="0 112 16 99"/>`)}<rect x="232" y="361" width="35" height="33" rx="14" fill="${color}"/>${stroke('M256 369H264M257 377H265M256 385H263', shade(color, 0.28), 3)}${stroke('M238 368Q242 364 248 365', light(color, 0.4), 3.5)}`;

/** A boy holds it in his left hand, a girl in her right one, with gloves of her own. */
const held = ({ thing, lean, glove: color, cuff, girlGlove, other = '' }: Held) => {
  const empty = (fill: string) =>
    mirrored(glove(fill, cuff) + (other && at(`<g transform="translate(6 4)">${other}</g>`, 0)));
  const full = (fill: string) => at(thing, lean) + glove(fill, cuff);
  const girl = full(girlGlove) + empty(girlGlove) + ribbon(238, 354, 22, girlGlove);
  return { boy: full(color) + empty(color), girl: mirrored(girl) };
};

export const inHand = all.map((given) => ({
  ...held(given),
  alone: `<g transform="translate(150 280)">${given.other ? `<g transform="scale(2)">${given.other}</g>` : ''}<g transform="rotate(${given.turn})">${given.thing}</g></g>`,
}));
