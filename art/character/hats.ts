/*
 * Draws headgear as strings of SVG, made once when the module loads and then passed through onHead
 * into one list. The middle of the head is x 150, so both can draw one side and its mirror image,
 * and later markup covers earlier markup. Round hats start from crown and add brims, bands and
 * ornaments, while others bring their own outline. Shared parts such as goggles, helmet and
 * hairBand must stand above the hats that use them, since those strings are built at once. The
 * place in the list matters too: people.ts takes hats[5], the flying cap.
 */
import { colors } from '@/config/theme';
import { both, onHead } from './body';
import {
  bow,
  cloth,
  dot,
  fiveStar,
  flower,
  gold,
  jewel,
  SHADOW,
  scattered,
  shade,
  spark,
  steel,
  steps,
  stroke,
} from './fabric';

/**
 * Both heights are y values, so a smaller one is higher. The lower edge curves up between its
 * corners: with a base of 106 its middle lies at 101.
 */
interface Crown {
  color: string;
  top?: number;
  base?: number;
  /**
   * Markup laid over the colour and under the shadow at the right. Bands in it run from x 70 to
   * 230, beyond the crown's 80 to 220, so that they reach both of its sides.
   */
  pattern?: string;
}

/** The top of a hat, wide enough to cover every hair style above the ears. */
const crown = ({ color, top = 30, base = 106, pattern = '' }: Crown) =>
  cloth(
    `M80 ${base}C76 ${top + 20} 108 ${top} 150 ${top}S224 ${top + 20} 220 ${base}Q150 ${base - 10} 80 ${base}Z`,
    color,
    `${pattern}<path d="M186 20Q206 60 200 120H240V20Z" ${SHADOW}/>`,
  );

/**
 * The peak comes last to cover the crown's lower edge. It reaches x 254 on the right but ends near
 * the crown on the left, so mirroring this hat turns its direction.
 */
const cap = (color: string) =>
  `${crown({ color, pattern: stroke('M150 20V110', shade(color), 4) })}${dot(150, 31, 6, shade(color))}<path d="M76 92Q150 80 222 92 246 96 254 114 218 106 150 106 112 106 80 111 74 102 76 92Z" fill="${shade(color, 0.28)}"/>`;

/**
 * The bobble is drawn first, so the crown hides its lower part. The sine makes the ribs follow the
 * cuff's curved upper edge: at x 150 a rib starts at 89 - 8 = 81, at x 92 it starts at 86.
 */
const beanie = `${dot(150, 27, 15, '#F4F5FF')}${crown({
  color: colors.action,
  pattern: '<path d="M70 56Q150 40 230 56V72Q150 56 70 72Z" fill="#F4F5FF"/>',
})}<path d="M76 88Q150 74 224 88 228 98 223 112 150 98 77 112 72 98 76 88Z" fill="#22B58E"/>${stroke(
  steps(92, 208, 14.5)
    .map((x) => `M${x} ${Math.round(89 - 8 * Math.sin(((x - 76) / 148) * Math.PI))}v13`)
    .join(''),
  '#1A9A78',
  3.5,
)}`;

/**
 * The brim has to cover the crown's lower edge. In the middle that edge is at y 93, between the
 * brim's 82 and 104.
 */
const sunHat = `${crown({
  color: '#6FB4FF',
  top: 32,
  base: 98,
  pattern: '<path d="M70 72Q150 58 230 72V88Q150 74 70 88Z" fill="#F4F5FF"/>',
})}<path d="M80 90Q150 74 220 90L238 116Q150 92 62 116Z" fill="#4A8FE0"/>${stroke('M72 108Q150 86 228 108', '#9CCBFF', 3)}`;

/**
 * No crown here, so the hair stays visible. The cups follow the band because they hide its ends at
 * y 112.
 */
const headphones = `${stroke('M88 112Q92 50 150 48T212 112', '#5F41CC', 13)}${stroke('M104 78Q118 54 150 52', '#A48BFF', 4)}${both(`<path d="M74 112Q74 104 84 104H96V160H84Q74 160 74 150Z" fill="${colors.second}"/><path d="M92 102H101Q105 102 105 108V156Q105 162 101 162H92Z" fill="#3B2A8C"/>${dot(82, 132, 4, colors.action)}`)}`;

/**
 * The brim hides the foot of the crown and its band. The star comes after it, as its centre at y
 * 80 is close to the brim's upper edge.
 */
const cowboyHat = `<path d="M84 92Q86 40 104 32 126 24 150 40 174 24 196 32 214 40 216 92Z" fill="#D99A5B"/><path d="M196 32Q214 40 216 92H192Q200 60 186 29Z" ${SHADOW}/><path d="M83 76Q150 64 217 76V96H83Z" fill="#8F4E2E"/><path d="M34 84Q50 96 84 90 150 76 216 90 250 96 266 84 262 112 220 110 150 96 80 110 38 112 34 84Z" fill="#C4824A"/>${fiveStar(150, 80, 22, gold.base)}`;

/**
 * The two glints stay outside both: mirrored, they would slant against each other. Now each starts
 * 10 left of its lens's middle, as if lit from one side.
 */
const goggles = `<path d="M80 74Q150 60 220 74V86Q150 72 80 86Z" fill="#4A281B"/>${both(`<ellipse cx="124" cy="72" rx="24" ry="18" fill="${gold.base}"/><ellipse cx="124" cy="72" rx="17" ry="12" fill="#6FD8F0"/>`)}${stroke('M114 72 122 64M166 72 174 64', '#fff', 4)}`;

/**
 * The flaps hang from the crown, so the pale band is laid over their upper ends, and the goggles
 * go on top of it all.
 */
const flyingCap = `${crown({
  color: '#9C6238',
  pattern: stroke('M118 20Q108 60 112 110M182 20Q192 60 188 110', '#7A4526', 4),
})}${both('<path d="M80 98H102L103 148Q98 172 90 172 80 168 79 146Z" fill="#9C6238"/><path d="M90 104H104L104 148Q101 164 96 164Z" fill="#F7E3C0"/>')}<path d="M78 94Q150 80 222 94V110Q150 96 78 110Z" fill="#F7E3C0"/>${goggles}`;

/**
 * The gold edge repeats the upper part of the first outline point by point, so a change to one has
 * to be made in the other.
 */
const captainHat = `<path d="M42 92Q70 88 84 58 100 20 150 20T216 58Q230 88 258 92 240 116 214 108 150 92 86 108 60 116 42 92Z" fill="#3F63D8"/><path d="M150 24Q190 24 208 56 222 84 240 92 226 104 210 102Q190 60 150 24Z" ${SHADOW}/>${stroke('M42 92Q70 88 84 58 100 20 150 20T216 58Q230 88 258 92', gold.base, 7)}<path d="M138 44H162V70L150 84 138 70Z" fill="#E8505F"/>${dot(150, 58, 8, gold.light)}<path d="M194 46Q202 16 236 12 242 36 210 54Z" fill="#fff"/>${stroke('M198 48 229 20', '#D5DAF2', 3)}`;

/**
 * Light metal fills the crown up to x 142, where the ridge begins and hides the hard change of
 * colour. The text in over is added last, so that rivets or a jewel lie on the ridge and the brow
 * band.
 */
const helmet = (metal: typeof steel, over: string) =>
  `${crown({
    color: metal.base,
    top: 28,
    base: 108,
    pattern: `<path d="M60 20H142V120H60Z" fill="${metal.light}"/>`,
  })}${both(`<path d="M79 98H100L104 150 92 168 82 152Z" fill="${metal.base}"/><path d="M79 98H88L90 164 82 152Z" fill="${metal.light}"/>`)}<path d="M78 92Q150 78 222 92V108Q150 94 78 108Z" fill="${metal.deep}"/><path d="M142 26H158V98H142Z" fill="${metal.deep}"/>${over}`;

/**
 * The plume goes before the helmet, whose top at y 28 then hides the plume's foot at about 36 to
 * 40.
 */
const knightHelmet = `<path d="M148 36Q140 10 178 12 218 12 234 48 202 34 172 40Z" fill="#E8505F"/>${stroke('M162 26Q190 18 216 34', '#FF8F9A', 4)}${helmet(steel, both(dot(92, 97, 3.5, steel.light)) + dot(150, 92, 5, steel.light))}`;

/**
 * The left wing only. Its root reaches x 104, well inside the crown's side at 80.
 */
const wing = `<path d="M92 96Q56 92 38 40 62 48 74 58 62 40 62 20 92 40 104 84Z" fill="#fff"/><path d="M94 96Q66 88 50 58 74 72 84 76 72 62 70 44 90 62 102 86Z" fill="${gold.light}"/>`;

/**
 * Drawing the wings first tucks their roots under the helmet. The jewel covers the place where
 * ridge and brow band cross.
 */
const wingedHelmet = both(wing) + helmet(gold, jewel(150, 84, 32, colors.action, gold.light));

/**
 * An open line instead of a filled shape, which leaves the hair above and below it in sight. Its
 * highest point is 150, 62, where bowBand sets its bow.
 */
const hairBand = (color: string) => stroke('M91 106Q104 64 150 62T209 106', color, 10);

const bowBand = hairBand('#C9335A') + bow(150, 54, 84, '#FF6B7A');

const beret = `<path d="M80 98Q52 62 92 42 148 18 204 38 242 56 222 98 150 78 80 98Z" fill="#8E3B8C"/><path d="M190 34Q216 58 206 92L222 98Q242 56 204 38Z" ${SHADOW}/>${stroke('M150 28Q150 18 158 16', '#8E3B8C', 7)}<path d="M80 90Q150 68 220 90L222 102Q150 82 78 102Z" fill="#6A2468"/>${flower(106, 74, 30, '#FFC1D6')}`;

/**
 * The red ribbon end is drawn before the blue band, so that it seems to come out from under it.
 */
const sailorHat = `${crown({ color: '#F4F5FF', top: 22, base: 94 })}<path d="M214 92 240 118 228 122 232 134 208 106Z" fill="#E8505F"/><path d="M80 80Q150 64 220 80L222 106Q150 90 78 106Z" fill="#4D5BD1"/>${stroke('M82 90Q150 74 218 90', '#F4F5FF', 3)}${fiveStar(150, 84, 20, gold.base)}`;

const strawHat = `${crown({
  color: '#F0C878',
  top: 32,
  base: 96,
  pattern: stroke('M70 50Q150 34 230 50M70 66Q150 50 230 66', '#D9A850', 3),
})}<path d="M82 76Q150 62 218 76V94H82Z" fill="#E8505F"/><path d="M28 104Q70 82 150 80T272 104Q262 122 218 112 150 96 82 112 38 122 28 104Z" fill="#E8B860"/>${stroke('M42 106Q90 90 150 89T258 106', '#F7DDA0', 3)}${flower(198, 84, 36, '#F4F5FF')}`;

/**
 * The flowers go from left to right, except that the one at 178 precedes the one at 152. This puts
 * the middle flower, the largest, above both of its neighbours.
 */
const wreath = `${stroke('M86 106Q96 62 150 56T214 106', '#3E9A5B', 9)}${flower(90, 98, 30, '#FF9CC6')}${flower(104, 74, 32, '#FFF6E8')}${flower(126, 59, 34, '#FF6B7A')}${flower(178, 60, 34, '#A98BFF')}${flower(152, 54, 36, '#FFC1D6')}${flower(198, 76, 32, '#FFF6E8')}${flower(210, 99, 30, '#FF9CC6')}`;

/**
 * The band follows the ears and crosses their feet, so they seem fixed to it.
 */
const catEars = `${both('<path d="M92 84Q80 42 86 16 116 26 136 56Z" fill="#8B5BD6"/><path d="M98 72Q92 48 94 32 112 40 124 56Z" fill="#FFC1D6"/>')}${hairBand('#5A3A9A')}${flower(196, 82, 34, '#FF6B7A')}${stroke('M204 96V116M196 98V110', gold.base, 4)}`;

/**
 * The bent tip does not fit crown, so cloth gets an outline of its own. Its foot ends at y 96 and
 * disappears behind the band and the brim.
 */
const starHat = `${cloth(
  'M84 96Q104 42 166 14 184 8 196 20 184 22 184 32 204 62 216 96Z',
  '#2B6FA8',
  `${scattered((x, y) => spark(x, y, 16, gold.light), 24, 76, 26)}<path d="M180 20Q196 60 192 110H230V20Z" ${SHADOW}/>`,
)}<path d="M84 78Q150 64 212 78L218 98H82Z" fill="${gold.base}"/><path d="M30 100Q80 82 150 82T270 100Q262 120 218 112 150 98 82 112 38 120 30 100Z" fill="#245F94"/>${fiveStar(150, 82, 26, '#fff')}`;

/**
 * The white dots sit on the tips of the outline, as at 134, 44, and must move with them. The top
 * one is on the middle line and therefore needs no mirror image.
 */
const tiara = `<path d="M94 96Q98 76 112 64L122 76 134 44 144 62 150 26 156 62 166 44 178 76 188 64Q202 76 206 96 150 66 94 96Z" fill="#E9EEFA"/><path d="M94 96Q150 58 206 96L204 86Q150 52 96 86Z" fill="#B4BEDA"/>${jewel(150, 58, 24, '#FF6B9C', '#fff')}${both(jewel(122, 70, 14, '#6FD8F0', '#fff') + dot(134, 44, 4.5, '#fff') + dot(112, 64, 4, '#fff'))}${dot(150, 27, 5, '#fff')}`;

/**
 * The lighter left half repeats the outline's points up to x 150. The red lining comes first, to
 * show only between the spikes.
 */
const royalCrown = `<path d="M92 86Q96 36 150 30T208 86Z" fill="#D63B55"/><path d="M84 98 76 36 106 62 122 20 150 52 178 20 194 62 224 36 216 98Q150 78 84 98Z" fill="${gold.base}"/><path d="M84 98 76 36 106 62 122 20 150 52V84Q112 86 84 98Z" fill="${gold.light}"/><path d="M82 84Q150 64 218 84L216 106Q150 88 84 106Z" fill="${gold.deep}"/>${both(dot(76, 34, 7, colors.second) + dot(122, 20, 8, '#FF6B7A') + jewel(108, 85, 14, colors.second, gold.light))}${jewel(150, 80, 26, colors.action, gold.light)}`;

/** In the order of the item numbers: boys' hats from cheap to dear, then girls'. */
export const hats = [
  cap(colors.second),
  beanie,
  sunHat,
  headphones,
  cowboyHat,
  flyingCap,
  captainHat,
  knightHelmet,
  wingedHelmet,

  bowBand,
  beret,
  sailorHat,
  strawHat,
  wreath,
  catEars,
  starHat,
  tiara,
  royalCrown,
].map(onHead);
