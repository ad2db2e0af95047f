/*
 * Draws what characters carry, together with their gloves, and gives for each item a boy's
 * version, a girl's version and one for the shop. Each thing is drawn around the hand at 0, 0;
 * inHand then leans it and moves it to its place on the body. Gloves are already in body
 * coordinates, so they need no such move. The girl's version is the boy's arrangement mirrored,
 * with another glove colour and a ribbon.
 */
import { colors } from '@/config/theme';
import { ARM, mirrored } from './body';
import { dot, fiveStar, gold, jewel, light, bow as ribbon, shade, spark, stroke } from './fabric';

/** All held things are drawn upright, with the hand at the origin. */
const sword = (blade: string, edge: string, hilt: string, grip: string) =>
  `<path d="M-9 24H9V134L0 156-9 134Z" fill="${blade}"/><path d="M0 24H9V134L0 156Z" fill="${edge}"/><rect x="-5" y="-20" width="10" height="42" rx="4" fill="${grip}"/><rect x="-24" y="16" width="48" height="11" rx="5.500" fill="${hilt}"/>${dot(0, -17, 7.5, hilt)}`;

const woodenSword = sword('#D9A066', '#B5763F', '#8F4E2E', '#8F4E2E');

const lantern = `<path d="M-14 26Q-14 4 0 4T14 26" fill="none" stroke="#8A91C4" stroke-width="5"/><path d="M-20 34 0 20 20 34Z" fill="#5C6296"/><rect x="-20" y="34" width="40" height="50" rx="5" fill="#FFE9A8"/><path d="M0 42Q14 58 9 70 0 80-9 70-14 58 0 42Z" fill="#FF9F45"/><path d="M0 56Q7 64 4 71 0 76-4 71-7 64 0 56Z" fill="#FFF6D8"/><path d="M-20 34V84M20 34V84" stroke="#5C6296" stroke-width="5"/><rect x="-24" y="82" width="48" height="10" rx="4" fill="#5C6296"/>`;

/**
 * The string runs at x 28 and the grip at x 0, where the hand is. The arrow is kept apart, since
 * only the shop's picture adds it.
 */
const bow = `<path d="M28-124V124" stroke="#F4F5FF" stroke-width="2.500"/>${stroke('M28-124Q22-104 6-84-8-50 0 0-8 50 6 84 22 104 28 124', '#3E9A5B', 9)}${stroke('M0-18V18', '#B5763F', 13)}${stroke('M6-84Q0-70-2-58M6 84Q0 70-2 58', gold.base, 9)}`;

const arrow = `${stroke('M-62 0H40', '#D9A066', 6)}<path d="M-66 0-50-10V10Z" fill="#E9EEFA"/><path d="M28-9H46L38 0 46 9H28L20 0Z" fill="#E8505F"/>`;

/**
 * The head stays where it is and foot sets the y of the lower end. The pale streak stops 28 before
 * it, so staff(128) has its streak end at 100; a foot above -92 would turn the streak around.
 */
const staff = (foot: number) =>
  `${stroke(`M0-150V${foot}`, '#9C6238', 9)}${stroke(`M-2-120V${foot - 28}`, '#C4824A', 3)}${stroke('M-16-190Q-24-158 0-150 24-158 16-190', gold.base, 8)}${dot(0, -182, 15, colors.second)}${dot(-5, -187, 5, '#D5C8FF')}${spark(0, -214, 22, '#fff')}`;

const royalSword = `${sword('#BDEBFF', '#7CC4EE', gold.base, '#D63B55')}${stroke('M-24 22Q-32 30-28 38M24 22Q32 30 28 38', gold.base, 7)}${jewel(0, 21, 18, colors.action, gold.light)}${spark(-3, 80, 16, '#fff')}`;

const shield = `<path d="M-32-34Q-14-36 0-46 14-36 32-34 36 24 0 46-36 24-32-34Z" fill="${gold.base}"/><path d="M-25-27Q-12-29 0-37V37Q-28 20-25-27Z" fill="#E8505F"/><path d="M25-27Q12-29 0-37V37Q28 20 25-27Z" fill="#C2334C"/>${fiveStar(0, 0, 30, gold.light)}`;

interface Held {
  thing: string;
  /** In degrees, away from the body. */
  lean: number;
  glove: string;
  /**
   * Shown as a dash of the arm's line: nothing for 110 units, then 16 in this colour. Boys and
   * girls share it.
   */
  cuff: string;
  /**
   * Replaces the glove colour alone and also colours the ribbon at the wrist.
   */
  girlGlove: string;
  /** In the other hand. */
  other?: string;
  /** As shops show it, with its middle at the origin. */
  alone: string;
}

const turned = (drawn: string, degrees: number) => `<g transform="rotate(${degrees})">${drawn}</g>`;

/**
 * The sign of lean depends on where a thing extends. Swords point down and need -12 to move their
 * tip outwards, while the staff rises above the hand and needs 9 to move its head outwards.
 */
const all: Held[] = [
  {
    thing: woodenSword,
    lean: -12,
    glove: '#8A91C4',
    cuff: '#747BB0',
    girlGlove: '#E884A8',
    alone: turned(woodenSword, -135),
  },
  {
    thing: woodenSword,
    lean: -12,
    glove: '#B5763F',
    cuff: '#8F4E2E',
    girlGlove: '#FF8F7A',
    other: lantern,
    alone: `<g transform="translate(-64 -52)">${turned(woodenSword, -50)}</g><g transform="translate(-14 -34) scale(1.150)">${lantern}</g>`,
  },
  {
    thing: bow,
    lean: 3,
    glove: '#3E9A5B',
    cuff: '#B5763F',
    girlGlove: '#3CCFAE',
    alone: turned(bow + arrow, 40),
  },
  {
    thing: staff(128),
    lean: 9,
    glove: '#5F41CC',
    cuff: gold.base,
    girlGlove: '#A98BFF',
    alone: turned(staff(-66), 40),
  },
  {
    thing: royalSword,
    lean: -12,
    glove: gold.base,
    cuff: '#D63B55',
    girlGlove: '#FFF8EA',
    other: shield,
    alone: `<g transform="translate(-46 -46)">${turned(royalSword, -45)}</g><g transform="scale(1.250)">${shield}</g>`,
  },
];

/**
 * The glove's rectangle is drawn around this point with numbers of its own, so both have to move
 * together.
 */
const HAND = { x: 246, y: 376 };

/**
 * SVG applies the rotation first, so a thing turns about the hand and not about the canvas's
 * corner. With -12 a sword's tip at 0, 156 lands at about 278, 529.
 */
const inHand = (drawn: string, lean = 0) =>
  `<g transform="translate(${HAND.x} ${HAND.y}) rotate(${lean})">${drawn}</g>`;

/** The right hand in its glove. Long sleeves cover the cuff. */
const glove = (color: string, cuff: string) =>
  `${mirrored(`<path d="${ARM}" fill="none" stroke="${cuff}" stroke-width="33" stroke-dasharray="0 110 16 99"/>`)}<rect x="229" y="361" width="35" height="33" rx="14" fill="${color}"/>${stroke('M253 369H261M254 377H262M253 385H260', shade(color, 0.28), 3)}${stroke('M235 368Q239 364 245 365', light(color, 0.4), 3.5)}`;

/** Girls hold things in the left hand and have gloves in other colours. */
export const held = all.map(({ thing, lean, glove: color, cuff, girlGlove, other, alone }) => {
  // The glove lies over the main thing, as fingers close around a grip, but under the other one,
  // so a shield hides the hand behind it. Without another thing, that group is empty.
  const pair = (fill: string) =>
    inHand(thing, lean) + glove(fill, cuff) + mirrored(glove(fill, cuff) + inHand(other ?? ''));
  // Mirroring the whole pair swaps the hands, which also turns the other thing back to the way it
  // was drawn.
  return {
    boy: pair(color),
    girl: mirrored(pair(girlGlove) + ribbon(241, 354, 22, girlGlove)),
    alone: `<g transform="translate(150 280)">${alone}</g>`,
  };
});
