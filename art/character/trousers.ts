/*
 * Builds what is worn on the legs as SVG strings, listed by item number. Two functions make the
 * shapes: trousers() with two legs and skirt() with one flared piece. Both cut the pattern off at
 * the outline, shade it and then add `over` uncut. The small helpers draw bands and lines longer
 * than needed and rely on that cut, so they belong in a pattern. Some items join two finished
 * pieces, where the later string covers the earlier one.
 */
import { colors } from '@/config/theme';
import { both } from './body';
import {
  bow,
  checks,
  cloth,
  dot,
  flower,
  gold,
  jewel,
  SHADOW,
  scattered,
  spark,
  steel,
  steps,
  stroke,
} from './fabric';

interface Trousers {
  color: string;
  /**
   * The y where the legs end; 512 reaches the ankles, 440 makes shorts. skirt() has its own
   * default of 440.
   */
  bottom?: number;
  pattern?: string;
  over?: string;
}

/** Narrow at the ankles, so that they fit into every boot. */
function trousers({ color, bottom = 512, pattern = '', over = '' }: Trousers) {
  // Half the space between the legs at their lower end. It is 3 at 398 and 9 at 512, so 440 gives
  // about 5.2. Shorter legs thus end on the same slanted line and shorts lie exactly along the
  // inside of the leggings below them.
  const gap = 3 + ((bottom - 398) * 6) / 114;
  const outline = `M98 338H202L205 ${bottom}H${150 + gap}L150 396 ${150 - gap} ${bottom}H95Z`;
  // Shades the inner side of both the gap's right edge and the right leg's outer side. It follows
  // the pattern, so bands and stripes are darkened too.
  const inner = `<path d="M150 392 ${150 + gap} ${bottom}H${157 + gap}L152 350ZM192 338H215V520H196Z" ${SHADOW}/>`;
  return cloth(outline, color, pattern + inner) + over;
}

const waistband = (color: string) => `<path d="M90 338H210V352H90Z" fill="${color}"/>`;

/** Across both legs, at the ankles or above. */
const cuffs = (color: string, from: number, to: number) =>
  `<path d="M85 ${from}H215V${to}H85Z" fill="${color}"/>`;

/**
 * Leans 3 units outwards on its way down, as the outer edge does from 98 to 95. `at` moves it
 * inwards, and it runs to 520 so that it meets the end of the longest legs.
 */
const sideStripe = (color: string, width: number, at = 0) =>
  both(stroke(`M${100 + at} 338 ${97 + at} 520`, color, width));

const jeans = trousers({
  color: '#4D5BD1',
  pattern: `${waistband('#3946AE')}${both(stroke('M100 384Q116 386 122 360', '#8E9AF5', 3))}${cuffs('#8E9AF5', 496, 516)}`,
});

/** Worn over leggings, so that they look like more than the jeans before them. */
const shorts =
  trousers({ color: '#3B4390', pattern: cuffs('#FF9F5A', 498, 503) }) +
  trousers({
    color: '#FF9F5A',
    bottom: 440,
    pattern: `${sideStripe('#F4F5FF', 9, 4)}${cuffs('#E07F3C', 431, 440)}${waistband('#F4F5FF')}`,
  });

/**
 * Stripes 5 wide at offsets 3 and 13 leave a gap of 5 between them. The cords hang in `over`,
 * above the shading.
 */
const joggers = trousers({
  color: '#5C6296',
  pattern: `${sideStripe('#F4F5FF', 5, 3)}${sideStripe('#F4F5FF', 5, 13)}${cuffs('#454A78', 498, 516)}`,
  over: stroke('M143 352V388M157 352V382', '#F4F5FF', 4),
});

const cargoTrousers = trousers({
  color: '#8C9A55',
  pattern: waistband('#6B7740') + cuffs('#6B7740', 504, 516),
  over: both(
    `<path d="M93 408H122V444H93Z" fill="#A3B268"/><path d="M92 406H123V418H92Z" fill="#6B7740"/>${dot(107, 417, 3, '#F4F5FF')}`,
  ),
});

/**
 * The thin lines start at 364, half a step of 24 below the start of the checks at 352. The
 * waistband comes last to cover both at the top.
 */
const checkedTrousers = trousers({
  color: '#D8485A',
  pattern: `${checks('#8F2745', 352, 520, 24)}${stroke(
    steps(364, 520, 24)
      .map((y) => `M85 ${y}H215`)
      .join(''),
    '#FFD9A0',
    2,
  )}${waistband('#8F2745')}`,
});

const leatherTrousers = trousers({
  color: '#8A5638',
  pattern: `${waistband('#4F2E20')}${both(`${stroke('M100 372V512', '#D9A066', 3)}<path d="M104 424H138V462H104Z" fill="#B57A4C"/>${stroke('M108 429H134V457H108Z', '#F0C48E', 2.5)}`)}`,
  over: `<path d="M140 336H160V354H140Z" fill="${gold.base}"/><path d="M145 341H155V349H145Z" fill="#4F2E20"/>`,
});

/**
 * Both stripes have the offset 3, so the gold one, 5 wide, runs down the middle of the blue one,
 * 15 wide, with 5 of blue on each side.
 */
const captainTrousers = trousers({
  color: '#F1F2FB',
  pattern: `${sideStripe('#3F63D8', 15, 3)}${sideStripe(gold.base, 5, 3)}${both(stroke('M121 380 119 512', '#C9CEE8', 3.5))}${waistband(gold.base)}`,
});

/**
 * The thigh plates end at 420 and the shin plates start at 448. The knee plate from 414 to 458
 * bridges that space, so it goes in `over`, above both; beside it the `below` colour shows.
 */
const greaves = (metal: typeof steel, below: string, stone: string) =>
  trousers({
    color: below,
    pattern:
      both(
        `<path d="M90 352H136L140 420H90Z" fill="${metal.light}"/><path d="M90 408H142V420H90Z" fill="${metal.deep}"/><path d="M90 448H142V520H90Z" fill="${metal.base}"/><path d="M90 448H112L108 520H90Z" fill="${metal.light}"/>`,
      ) + waistband(metal.deep),
    over: both(
      `<path d="M96 424 118 414 140 424 138 446 118 458 98 446Z" fill="${metal.base}"/><path d="M96 424 118 414 118 458 98 446Z" fill="${metal.light}"/>${dot(118, 435, 5, stone)}`,
    ),
  });

/**
 * The front panel is added after the finished trousers, not as a pattern, because it hangs across
 * the gap between the legs, which the outline would cut out.
 */
const royalGreaves = `${greaves(gold, '#D63B55', colors.action)}<path d="M126 340H174L178 432 150 456 122 432Z" fill="#D63B55"/>${stroke('M126 345 123 431 150 454 177 431 174 345', gold.base, 6)}${jewel(150, 408, 24, colors.action, gold.light)}`;

interface Skirt extends Trousers {
  /** How much wider each side is at the hem than at the waist. */
  flare: number;
}

/**
 * The hem's ends move out by `flare` and its middle hangs 8 lower, half of the 16 given to the
 * control point. A flare of 22 with a bottom of 428 runs from x = 77 to 223 and sinks to 436.
 */
function skirt({ color, bottom = 440, flare, pattern = '', over = '' }: Skirt) {
  const outline = `M99 338H201Q${206 + flare * 0.5} 380 ${201 + flare} ${bottom}Q150 ${bottom + 16} ${99 - flare} ${bottom}Q${94 - flare * 0.5} 380 99 338Z`;
  const side = `<path d="M186 330Q204 390 ${190 + flare * 0.6} 480H280V330Z" ${SHADOW}/>`;
  return cloth(outline, color, pattern + side) + over;
}

/** A band that follows the hem of a skirt. */
const hemBand = (color: string, y: number, height: number) =>
  `<path d="M20 ${y - 6}Q150 ${y + 24} 280 ${y - 6}V${y + height - 6}Q150 ${y + height + 24} 20 ${y + height - 6}Z" fill="${color}"/>`;

/**
 * Five lines that start 18 apart at the waist and end `spread` apart at 480, below the hems. With
 * 32 the outermost left one goes from x = 114 to 86. A wider flare needs a wider spread to look
 * right.
 */
const pleats = (color: string, spread: number) =>
  stroke(
    [-2, -1, 0, 1, 2].map((at) => `M${150 + at * 18} 346L${150 + at * spread} 480`).join(''),
    color,
    4,
  );

/** A layer of cloth that ends in waves at the height `y`. */
const frill = (color: string, y: number, wave = 16) =>
  `<path d="M${150 - 8 * wave} ${y - 60}V${y}${steps(1, 16, 1)
    .map(() => `q${wave / 2} 14 ${wave} 0`)
    .join('')}V${y - 60}Z" fill="${color}"/>`;

const plainSkirt = skirt({
  color: colors.second,
  flare: 22,
  bottom: 428,
  pattern: hemBand('#6A4BE0', 412, 30),
});

/**
 * The two buttons sit beside the seam at x = 158 and are drawn once, so they stay outside both().
 */
const denimSkirt = skirt({
  color: '#5E83E0',
  flare: 4,
  bottom: 430,
  pattern: `${both(stroke('M97 392Q120 394 126 360', '#BCD0FF', 3))}${stroke('M150 340V450', '#3F63C0', 4)}${hemBand('#BCD0FF', 412, 4)}`,
  over: dot(158, 386, 4, colors.coin) + dot(158, 404, 4, colors.coin),
});

const pleatedSkirt = skirt({
  color: '#4D5BD1',
  flare: 22,
  bottom: 432,
  pattern: pleats('#3442A6', 32) + hemBand('#F4F5FF', 408, 6) + hemBand('#F4F5FF', 418, 3),
});

const dottedSkirt = skirt({
  color: '#E8505F',
  flare: 32,
  bottom: 436,
  pattern: scattered((x, y) => dot(x, y, 5, '#FFF1CF'), 352, 450, 24) + hemBand('#FFF1CF', 428, 20),
});

/**
 * The lowest frill comes first, as each one reaches 60 units up from its waves and the next has to
 * cover that. In reverse order the lower ones would hide the waves above them.
 */
const frilledSkirt = skirt({
  color: '#1F9A80',
  flare: 26,
  bottom: 446,
  pattern:
    frill('#F4F5FF', 436) +
    frill('#8FF0DC', 420) +
    frill('#3CCFAE', 402, 15) +
    frill('#2BB092', 382, 14),
});

const wrappedSkirt = skirt({
  color: '#7446BE',
  flare: 6,
  bottom: 452,
  pattern: `${scattered((x, y) => flower(x, y, 20, '#FFC1D6'), 384, 420, 34)}<path d="M150 338 176 470H196L166 338Z" fill="#E8505F"/>${hemBand(gold.base, 440, 30)}`,
});

/**
 * Leggings first, then the skirt over their upper part. The hem's band is 40 high from 412, far
 * past the bottom of 424, so that the cloth gives it its lower edge.
 */
const starSkirt =
  trousers({ color: '#7FB8E8', pattern: cuffs(gold.base, 504, 516) }) +
  skirt({
    color: '#2B6FA8',
    flare: 30,
    bottom: 424,
    pattern: `${scattered((x, y) => spark(x, y, 18, gold.light), 374, 440, 28)}${hemBand(gold.base, 412, 40)}`,
  });

const princessSkirt = skirt({
  color: '#FFB5CF',
  flare: 40,
  bottom: 450,
  pattern: `<path d="M126 338 104 480H196L174 338Z" fill="#FFE3EC"/>${pleats('#F58DB2', 46)}${both(stroke('M150 398Q128 424 104 398 84 428 58 404', '#fff', 6))}${hemBand('#E0608F', 440, 30)}`,
  over: both(bow(104, 400, 24, '#E0608F')),
});

/**
 * The light line shares the start of 434 with the gold band and must follow it to show as its
 * upper rim. The jewels on the centre line stay outside both(), which is for things that each side
 * has.
 */
const royalSkirt = skirt({
  color: '#FFF8EA',
  flare: 42,
  bottom: 452,
  pattern: `${pleats('#EBD9B4', 50)}<path d="M130 338 112 480H188L170 338Z" fill="#D63B55"/>${both(stroke('M130 338 110 480', gold.base, 7))}${hemBand(gold.base, 434, 40)}${hemBand(gold.light, 434, 4)}`,
  over:
    jewel(150, 402, 22, colors.action) +
    jewel(150, 436, 22, colors.second) +
    both(jewel(86, 428, 18, colors.second)),
});

/** In the order of the item numbers: boys' trousers from cheap to dear, then girls' skirts. */
export const pants = [
  jeans,
  shorts,
  joggers,
  cargoTrousers,
  checkedTrousers,
  leatherTrousers,
  captainTrousers,
  greaves(steel, '#4D5BD1', colors.second),
  royalGreaves,

  plainSkirt,
  denimSkirt,
  pleatedSkirt,
  dottedSkirt,
  frilledSkirt,
  wrappedSkirt,
  starSkirt,
  princessSkirt,
  royalSkirt,
];
