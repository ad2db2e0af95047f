/*
 * Draws one shoe for each item and turns it into a pair only at the end. Most go through shoe(),
 * which builds the outline from the height of the upper edge and stacks sole, upper and extras;
 * the result keeps the opening apart from the rest. The last step then makes two pictures: the
 * worn pair without openings, and the shop's pair with them. All coordinates are those of the left
 * shoe, with the toe towards smaller x and the ground near 546.
 */
import { colors } from '@/config/theme';
import { both, type Garment } from './body';
import {
  bow,
  cloth,
  dot,
  fiveStar,
  flower,
  gold,
  jewel,
  SHADOW,
  shade,
  spark,
  steel,
  stroke,
} from './fabric';

/**
 * Painted in the order `below` or sole, cloth with pattern and shadow, `over`.
 */
interface Cut {
  color: string;
  /**
   * Colours the flat sole only, so it has no effect when `below` is given.
   */
  sole?: string;
  /** The height of its upper edge. Keep it below 455, where the longest skirt ends. */
  top?: number;
  /**
   * Cut off at the outline, so its shapes may be larger than the shoe. The heel's shadow falls on
   * it.
   */
  pattern?: string;
  /**
   * Not cut off and not shaded, for things that stick out or cross the opening.
   */
  over?: string;
  /**
   * Replaces the flat sole. The upper is painted over it, so it should start above 533, where the
   * upper ends, or a gap would show.
   */
  below?: string;
}

interface Shoe {
  left: string;
  /** The opening, drawn only in shops: on a character the leg fills it. */
  inside: string;
}

/**
 * Starts at 529, 4 units above the lower end of the upper, which hides the join.
 */
const flatSole = (color: string) =>
  `<path d="M65 529H147V536Q147 544 139 544H76Q62 544 65 529Z" fill="${color}"/>`;

/** How much lower the middle of the upper edge is than its ends. */
const SINK = 5;
/**
 * The x of the opening's back end; its front end is `ankle` in shoe().
 */
const HEEL = 143;

/**
 * An ellipse half a unit narrower on each side than the opening. For a top of 494 and an ankle of
 * 93 the centre is 118, 495 and the radius 24.5. The shoe is painted over it and leaves just the
 * part behind the edge in view.
 */
const shaft = (ankle: number, top: number, color: string) => {
  const width = HEEL - ankle;
  return `<ellipse cx="${ankle + width / 2}" cy="${top + 1}" rx="${width / 2 - 0.5}" ry="${SINK}" fill="${shade(color, 0.5)}"/>`;
};

function shoe({ color, sole = '#F4F5FF', top = 494, pattern = '', over = '', below }: Cut): Shoe {
  // Low shoes get a shorter opening: a top of 503 gives 100 to 143, while 494, or exactly 500,
  // gives 93 to 143.
  const ankle = top > 500 ? 100 : 93;
  // A quadratic curve goes only halfway to its control point, hence twice SINK: for 494 the
  // control lies at 504 and the middle of the edge at 499.
  const edge = `M${ankle} ${top}Q${(ankle + HEEL) / 2} ${top + 2 * SINK} ${HEEL} ${top}`;
  const outline = `${edge}C${HEEL} ${(top + 533) / 2} 139 512 147 533H67Q62 516 79 510 ${ankle - 3} 507 ${ankle} ${top}Z`;
  const shadow = `<path d="M133 ${top}Q128 514 137 533H150V${top}Z" ${SHADOW}/>`;
  return {
    left: (below ?? flatSole(sole)) + cloth(outline, color, pattern + shadow) + over,
    inside: shaft(ankle, top, color),
  };
}

/**
 * One lace every 9 units, with `to` included only if the steps meet it: 486 to 513 gives 486, 495,
 * 504 and 513. A `to` well above `from` gives no laces, as Array.from takes a negative length as
 * 0.
 */
const laces = (color: string, from: number, to: number) => {
  const rows = Array.from({ length: Math.floor((to - from) / 9) + 1 }, (_, at) => from + at * 9);
  return stroke(rows.map((y) => `M98 ${y}L112 ${y + 3}`).join(''), color, 4);
};

const toe = (color: string) => `<path d="M56 500Q92 504 92 540H56Z" fill="${color}"/>`;
/**
 * Follows the sunk edge: at y = 494 its ends lie at 491 and its middle at 498. It spans 80 to 156,
 * wider than the shaft, so it has to be used in a pattern, where the cloth cuts it.
 */
const rim = (color: string, y: number, height = 8) =>
  `<path d="M80 ${y - 3}Q118 ${y + 2 * SINK + 1} 156 ${y - 3}V${y + height - 3}Q118 ${y + height + 2 * SINK + 1} 80 ${y + height - 3}Z" fill="${color}"/>`;

const sneaker = shoe({
  color: '#F4F5FF',
  sole: colors.danger,
  pattern: `${rim('#D5DAF2', 494, 6)}${stroke('M120 533Q122 516 134 506', '#D5DAF2', 4)}`,
  over: laces(colors.danger, 506, 515),
});

const slipOn = shoe({
  color: '#6FB4FF',
  top: 503,
  pattern: `${toe('#F4F5FF')}<path d="M96 500H124Q126 514 116 521L94 517Z" fill="#3F7FD0"/>`,
});

const highTop = shoe({
  color: colors.second,
  top: 470,
  pattern: toe('#F4F5FF') + rim('#5F41CC', 470, 7),
  over: `${laces('#F4F5FF', 488, 506)}${dot(127, 498, 9, '#F4F5FF')}${fiveStar(127, 498, 11, '#5F41CC')}`,
});

const runner = shoe({
  color: colors.action,
  top: 488,
  below: `<path d="M60 527H146L148 538Q148 546 139 546H72Q56 546 60 527Z" fill="#F4F5FF"/><path d="M59 538H148Q148 546 139 546H72Q61 546 59 538Z" fill="${colors.danger}"/>`,
  pattern: `${stroke('M84 536Q110 520 136 503M98 538Q120 526 150 510', '#06806A', 5)}${rim('#06806A', 488, 6)}`,
  over: laces('#F4F5FF', 503, 512),
});

const hikingBoot = shoe({
  color: '#B5763F',
  top: 466,
  below:
    '<path d="M63 528H148V542Q148 546 144 546H134L130 541 124 546H112L108 541 102 546H90L86 541 80 546H70Q62 546 63 528Z" fill="#5A3423"/>',
  pattern: toe('#8A5430') + rim('#E8D2A8', 466, 11),
  over: laces(colors.danger, 486, 513),
});

const cowboyBoot = shoe({
  color: '#8F4E2E',
  top: 456,
  below: '<path d="M62 530H147L145 546H121V539H76Q60 540 62 530Z" fill="#4A281B"/>',
  pattern: `<path d="M90 450H106L118 472 130 450H150V466L118 486 90 466Z" fill="#D99A5B"/>${stroke('M74 524Q94 512 112 524M104 494Q118 510 134 494', '#F0C48E', 3)}`,
  over: fiveStar(118, 500, 13, gold.base),
});

const captainBoot = shoe({
  color: '#7D2B45',
  top: 456,
  sole: '#3B1428',
  pattern: `${rim('#F4F5FF', 456, 15)}${rim(gold.base, 471, 5)}${stroke('M102 490V504', '#AB6F81', 5)}${stroke('M94 514H150', gold.base, 5)}`,
  over: `<path d="M112 507H124V521H112Z" fill="${gold.light}"/>`,
});

const ironBoot = shoe({
  color: steel.base,
  top: 458,
  sole: steel.deep,
  pattern: `<path d="M88 450H112V500L92 540H60V500Z" fill="${steel.light}"/>${rim('#4D5BD1', 458, 9)}${stroke('M90 494H150M84 509 150 506M96 536 104 508M116 536 120 508', steel.deep, 4)}`,
});

const wing =
  '<path d="M96 486Q74 484 58 460 80 462 88 468 72 456 70 440 90 448 100 472Z" fill="#fff"/><path d="M96 486Q80 482 70 470 86 474 99 474Z" fill="#D5DAF2"/>';

/**
 * The wing reaches up to 440 and out to x = 58, beyond the boot, so it goes in `over`.
 */
const wingedBoot = shoe({
  color: gold.base,
  top: 456,
  sole: '#D63B55',
  pattern: `<path d="M88 450H110V500L90 540H60V500Z" fill="${gold.light}"/>${rim('#D63B55', 456, 10)}${stroke('M90 502H150M98 536 108 506', gold.deep, 4)}`,
  over: wing + jewel(118, 486, 18, colors.action, gold.deep),
});

const ballerina = shoe({
  color: '#FF8FB5',
  sole: '#C9537F',
  top: 512,
  pattern: '<path d="M92 505H138Q138 527 114 527 96 525 92 505Z" fill="#FFD9E6"/>',
  over: bow(88, 521, 20, '#E0608F'),
});

/**
 * Made without shoe(), as straps leave no closed outline. Its `inside` is the back half of the
 * ankle strap, which must lie behind the front half.
 */
const sandal: Shoe = {
  left: `<path d="M68 533H147V538Q147 545 139 545H77Q66 545 68 533Z" fill="#B5763F"/><path d="M70 533H147V537H69Z" fill="#D99A5B"/><path d="M74 533Q77 517 96 512L108 512Q116 520 112 533Z" fill="#FF8F7A"/>${stroke('M110 524Q116 507 130 507 143 508 143 533', '#FF8F7A', 7)}${stroke('M112 514 120 484M140 510V478', '#FF8F7A', 6)}${stroke('M101 478Q121 488 142 478', '#FF8F7A', 8)}${flower(97, 521, 20, '#FFF6E8')}`,
  inside: stroke('M101 478Q121 470 142 478', '#C4604E', 7),
};

const sock =
  '<path d="M101 468H143Q142 500 145 524H99Z" fill="#F4F5FF"/><path d="M98 466q5-5 10 0 5-5 11 0 5-5 11 0 5-5 16 0V478q-7 5-15 0-6 5-11 0-6 5-11 0-6 5-11 0Z" fill="#D5DAF2"/>';

const strapShoe = shoe({
  color: '#4D5BD1',
  sole: '#2C3690',
  top: 512,
  pattern: '<path d="M92 500H137Q138 527 114 527 96 525 92 500Z" fill="#F4F5FF"/>',
  over: stroke('M100 510Q120 515 143 509', '#4D5BD1', 6) + dot(107, 511, 3.5, gold.base),
});

const rollerSkate = shoe({
  color: '#F4F5FF',
  top: 466,
  below: `<path d="M66 526H148V535H66Z" fill="${colors.second}"/>${[79, 107, 135].map((x) => dot(x, 539, 8.5, '#FF6B7A') + dot(x, 539, 3, '#FFE3E6')).join('')}`,
  pattern: `${rim('#FF9CC6', 466, 10)}${toe('#FF9CC6')}${stroke('M124 484V530', '#FF9CC6', 7)}`,
  over: laces(colors.second, 486, 513),
});

/**
 * The fur's dots alternate between y = 471 and 473. They are 11 apart with a radius of 9, so they
 * overlap into one edge, and they rise above the boot's top of 468.
 */
const winterBoot = shoe({
  color: '#C9537F',
  top: 468,
  sole: '#5A2848',
  pattern: stroke('M86 520Q104 510 112 498', '#DC8FAC', 5),
  over: `${[98, 109, 120, 131, 140].map((x, at) => dot(x, 471 + (at % 2) * 2, 9, '#FFF6E8')).join('')}${dot(108, 494, 6, '#FFF6E8')}${dot(118, 502, 6, '#FFF6E8')}`,
});

const woodenSandal = shoe({
  color: '#F4F5FF',
  top: 478,
  below:
    '<path d="M82 534H97V546H82ZM120 534H135V546H120Z" fill="#A5683F"/><path d="M66 527H149V533Q149 536 146 536H69Q66 536 66 533Z" fill="#D99A5B"/>',
  pattern: rim('#FFC1D6', 478, 6),
  over: stroke('M82 526Q92 510 108 504M114 527Q114 512 108 504', '#E8505F', 6),
});

const starBoot = shoe({
  color: '#2B6FA8',
  top: 470,
  sole: '#184A78',
  pattern: `<path d="M88 464H150V476L140 488 130 478 119 490 108 478 97 488 88 476Z" fill="${gold.base}"/>`,
  over: `${stroke('M74 526Q56 526 56 512 58 504 66 506', '#2B6FA8', 9)}${dot(66, 504, 6.5, gold.base)}${spark(116, 510, 18, gold.light)}`,
});

/** A sole with a heel. */
const fineSole = (color: string) =>
  `<path d="M66 528 110 532 128 528H147L145 546H132L128 536 104 541H76Q62 540 66 528Z" fill="${color}"/>`;

const glassSlipper = shoe({
  color: '#BDEBFF',
  top: 508,
  below: fineSole('#7CC4EE'),
  pattern: `<path d="M92 500H138Q138 526 114 526 96 524 92 500Z" fill="#E9F9FF"/>${stroke('M74 526 86 519', '#fff', 5)}`,
  over: jewel(90, 520, 16, '#FF9CC6', '#fff') + spark(137, 520, 16, '#fff'),
});

const royalBoot = shoe({
  color: '#FFF8EA',
  top: 456,
  below: fineSole(gold.deep),
  pattern: `${rim(gold.base, 456, 11)}${toe(gold.base)}${stroke('M98 480 140 496M140 480 98 496M98 498 140 512M140 498 98 512', '#D63B55', 4)}`,
  over: jewel(119, 467, 20, colors.second) + dot(80, 521, 4, '#fff'),
});

/**
 * The sock goes first so that the shoe covers its foot. It also fills the opening, so there is no
 * inside to draw.
 */
const ofSocks = ({ left }: Shoe): Shoe => ({ left: sock + left, inside: '' });

/** In the order of the item numbers: boys' shoes from cheap to dear, then girls'. */
const all: Shoe[] = [
  sneaker,
  slipOn,
  highTop,
  runner,
  hikingBoot,
  cowboyBoot,
  captainBoot,
  ironBoot,
  wingedBoot,

  ballerina,
  sandal,
  ofSocks(strapShoe),
  rollerSkate,
  winterBoot,
  woodenSandal,
  starBoot,
  glassSlipper,
  royalBoot,
];

/**
 * map() keeps the order, so the index still matches the item number.
 */
export const shoes = all.map(({ left, inside }): Garment => {
  const empty = inside + left;
  // In shops both shoes face the same way. The copy moved 44 right and 16 up is painted first and
  // so stands behind the other.
  return { worn: both(left), listed: `<g transform="translate(44 -16)">${empty}</g>${empty}` };
});
