/*
 * Builds the tops as finished SVG markup when the module loads and lists them by item number. Each
 * constant hands shirt(), or armour() in front of it, colours, a cut and fragments of SVG. SVG
 * paints in order: arms first, then the cloth with its pattern, side shade and trim, then `over`.
 * So a pattern may run past the edges and lies under the trim, while what must stick out or cover
 * the trim belongs in `over`. The same order counts inside a fragment. The drawings centre on x =
 * 150.
 */
import { colors } from '@/config/theme';
import { both } from './body';
import {
  bow,
  dot,
  fiveStar,
  flower,
  gold,
  heart,
  jewel,
  scattered,
  spark,
  steel,
  steps,
  stripes,
  stroke,
} from './fabric';
import {
  armour,
  band,
  belt,
  buttons,
  jacket,
  LONG,
  puffs,
  shirt,
  sleeves,
  wideSleeves,
} from './shirtCuts';

/**
 * The white upper half repeats the top three corners of the gem, so it has to follow the full
 * shape and move with it.
 */
const diamondTee = shirt({
  color: colors.action,
  over: '<path d="M128 286 150 258 172 286 150 318Z" fill="#F4F5FF"/><path d="M128 286 150 258 172 286Z" fill="#fff"/>',
});

/**
 * The band takes up the last 8 units of the 84 long sleeve. At 43 against 42 it stands out half a
 * unit on each side, which hides the sleeve's edge.
 */
const boltShirt = shirt({
  color: '#FFF6E8',
  trim: '#F2803C',
  arms: sleeves('#FF9F5A', 84) + band('#F2803C', 76, 84, 43),
  over: `<path d="M158 250 128 292H147L140 324 172 280H153Z" fill="${colors.coin}" stroke="${colors.coin}" stroke-width="4" stroke-linejoin="round"/>`,
});

/**
 * Each arm stripe is 10 long and they start 22 apart, which leaves 12 of the sleeve between them:
 * 18 to 28, then 40 to 50. The cuff has a fixed start but ends at LONG, so a LONG under 118 would
 * give band() a negative dash.
 */
const stripedShirt = shirt({
  color: '#F4F5FF',
  trim: '#3F7FD0',
  arms:
    sleeves('#E4E8FA', LONG) +
    steps(18, 106, 22)
      .map((at) => band('#6FB4FF', at, at + 10))
      .join('') +
    band('#3F7FD0', 118, LONG, 43),
  pattern: stripes('#6FB4FF', 246, 350),
});

/**
 * The hood reaches above the neckline and over its trim, so it can't be a pattern. The pocket can,
 * and ends at 356, above the hem's trim.
 */
const hoodie = shirt({
  color: colors.second,
  arms: sleeves('#7F60F0', LONG, 44) + band('#5F41CC', 114, LONG, 44),
  pattern: '<path d="M116 312H184L198 356H102Z" fill="#7452E8"/>',
  over: `<path d="M98 226Q94 198 124 197 130 218 150 224 170 218 176 197 206 198 202 226 180 252 150 252T98 226Z" fill="#A48BFF"/><path d="M124 197Q130 218 150 224 170 218 176 197L183 199Q176 230 150 234 124 230 117 199Z" fill="#5F41CC"/>${stroke('M134 248V284M166 248V278', '#F4F5FF', 5)}`,
});

/**
 * The pale ring from 113 to 118 lies on the red cuff from 108 to 126, leaving 5 units of red
 * before it and 8 after it. The seam runs from 200 to 400 because the cloth cuts it to length.
 */
const collegeJacket = shirt({
  color: '#E8505F',
  trim: '#F4F5FF',
  arms:
    sleeves('#F4E9D8', LONG, 44) + band('#E8505F', 108, LONG, 44) + band('#F4F5FF', 113, 118, 44),
  pattern: '<path d="M150 200V400" stroke="#A92F45" stroke-width="5"/>',
  over: `${buttons('#F4F5FF', [252, 280, 308, 336], 150, 4.5)}<path d="M172 254H181L187 272 193 254H202L191 284H183Z" fill="${colors.coin}"/>`,
});

const flyingJacket = shirt({
  color: '#A5683F',
  trim: '#6E3F26',
  arms: sleeves('#95593A', LONG, 44) + band('#6E3F26', 112, LONG, 44),
  pattern: `${jacket('#A5683F', '#F4F5FF')}<path d="M98 306 124 312M202 306 176 312" stroke="#6E3F26" stroke-width="6" stroke-linecap="round"/>`,
  over: `<path d="M104 220Q106 196 126 198L150 240 130 262Q100 248 104 220ZM196 220Q194 196 174 198L150 240 170 262Q200 248 196 220Z" fill="#F7E3C0"/><path d="M126 198 150 240 174 198 168 198Q150 216 132 198Z" fill="#DDBF92"/>${fiveStar(186, 284, 18, colors.coin)}`,
});

/**
 * Each later ring on the arm is wider, 42, 44, then 45, so nothing below shows at its edges. The
 * gold one starts at 104 and overlaps the white cuff, which starts at 106, so no gap opens between
 * them. With a flare of 4 the hem runs from x = 89 to 211.
 */
const captainCoat = shirt({
  color: '#3F63D8',
  neck: 'high',
  trim: gold.base,
  hem: 380,
  flare: 4,
  arms:
    sleeves('#3656C2', LONG, 42) + band('#F4F5FF', 106, LONG, 44) + band(gold.base, 104, 109, 45),
  pattern: `<path d="M92 206 118 200 212 348V376Z" fill="#E8505F"/><path d="M92 206 97 204 212 368V376Z" fill="${gold.base}"/>`,
  over: `${buttons(gold.base, [250, 282, 314], 128, 5)}${buttons(gold.base, [250, 282, 314], 172, 5)}${both(
    `<path d="M64 236Q68 214 94 212L108 220 104 232Q84 230 66 240Z" fill="${gold.base}"/>${stroke('M68 242V254M76 239V252M84 236V250M92 235V248', gold.deep, 5)}`,
  )}`,
});

/**
 * armour() fixes the neck, hem, waist and arms. The `cloth` colour returns in the sleeves under
 * the plates and in the belt at 326. The emblem is painted after that belt, so it must end above
 * it, here at 310.
 */
const knightArmour = armour({
  metal: steel,
  cloth: '#4D5BD1',
  emblem: `<path d="M128 252H172V280Q168 302 150 310 132 302 128 280Z" fill="#4D5BD1"/><path d="M150 252V310M128 276H172" stroke="#F4F5FF" stroke-width="7"/>`,
});

/**
 * armour() puts the shoulder plates after the emblem, so the outer ends of the red collar
 * disappear under them. The curved line comes last in the pattern and therefore lies on the
 * breastplate's own shapes.
 */
const royalArmour = armour({
  metal: gold,
  cloth: '#D63B55',
  pattern: `${stroke('M104 250Q124 296 150 300 176 296 196 250', gold.deep, 5)}`,
  emblem: `${both('<path d="M94 214Q112 204 130 202L150 240 134 262Q104 252 94 214Z" fill="#D63B55"/><path d="M130 202 150 240 134 262 128 259 142 239 124 203Z" fill="#FFE9A8"/>')}${jewel(150, 268, 40, colors.action, gold.light)}${both('<path d="M60 226Q40 216 34 192 56 196 84 212Z" fill="#FFE9A8"/><path d="M66 222Q50 210 46 198L84 212Z" fill="#DB9430"/>')}`,
});

const heartTee = shirt({
  color: '#FFF1F3',
  trim: colors.danger,
  waist: 5,
  arms: sleeves('#F6DDE3', 36) + band(colors.danger, 29, 36, 43),
  over: heart(150, 288, 50, colors.danger),
});

/**
 * The three arcs share the centre 150, 304. Their radii 28, 20 and 12 differ by 8 and the strokes
 * are 7 wide, so 1 unit of cloth shows between them.
 */
const rainbowTop = shirt({
  color: '#FFD66E',
  neck: 'square',
  waist: 6,
  trim: '#F4F5FF',
  // They cover the shoulders, or long hair would hang over them like a cape.
  arms:
    sleeves('#F9C750', 50) +
    band(colors.danger, 26, 34, 43) +
    band('#F4F5FF', 34, 42, 43) +
    band('#3F9FE0', 42, 50, 43),
  over: `${stroke('M122 304A28 28 0 0 1 178 304', colors.danger, 7)}${stroke('M130 304A20 20 0 0 1 170 304', '#F4F5FF', 7)}${stroke('M138 304A12 12 0 0 1 162 304', '#3F9FE0', 7)}`,
});

const sailorBlouse = shirt({
  color: '#F4F5FF',
  neck: 'pointed',
  waist: 5,
  trim: '#4D5BD1',
  arms: sleeves('#E0E4F8', 52) + band('#4D5BD1', 40, 52, 43) + band('#F4F5FF', 44, 47, 44),
  over: `<path d="M116 207 150 258 184 207 204 216 202 252 150 278 98 252 96 216Z" fill="#4D5BD1"/><path d="M116 207 150 258 184 207 180 204Q150 222 120 204Z" fill="#4D5BD1"/>${stroke('M104 222 105 247 150 269 195 247 196 222', '#F4F5FF', 3.5)}<path d="M140 272 132 312 146 304 150 276 154 304 168 312 160 272Z" fill="#D63B55"/>${bow(150, 272, 46, '#FF6B7A')}`,
});

/**
 * The dots go before jacket(), whose inner panel has to hide them in the middle. The buttons sit
 * at x = 139 because the jacket's left edge line covers 129.5 to 134.5 and a button of radius 3.8
 * starts at 135.2.
 */
const cardigan = shirt({
  color: '#FFC857',
  waist: 4,
  hem: 376,
  arms: sleeves('#F2B845', LONG, 42) + band('#DB9430', 116, LONG, 43),
  pattern: `${scattered((x, y) => dot(x, y, 3.6, '#FFF1CF'), 226, 380, 22)}${jacket('#FFC857', '#F4F5FF')}`,
  over: `${both('<path d="M116 208Q132 224 150 224L146 244Q112 246 106 216Z" fill="#fff"/>')}${buttons('#DB9430', [262, 288, 314, 340], 139, 3.8)}${bow(150, 234, 26, '#E8505F')}`,
});

/**
 * The flowers start at 288, since the frill hangs down over the cloth above. Both frill paths
 * share the same lower waves, so a change to those points has to be made in both.
 */
const frilledBlouse = shirt({
  color: '#3CCFAE',
  neck: 'wide',
  waist: 8,
  hem: 366,
  flare: 8,
  arms: sleeves('#2FB898', 40, 46),
  pattern: `${scattered((x, y) => flower(x, y, 13, '#F4F5FF'), 288, 380, 28)}${belt('#1F9A80', 318, 8)}`,
  over: `<path d="M66 232Q80 212 102 214 150 250 198 214 220 212 234 232L236 262Q224 276 212 264 200 280 184 268 168 286 150 272 132 286 116 268 100 280 88 264 76 276 64 262Z" fill="#8FF0DC"/><path d="M65 250Q78 264 88 252 102 268 116 256 132 274 150 260 168 274 184 256 198 268 212 252 222 264 235 250L236 262Q224 276 212 264 200 280 184 268 168 286 150 272 132 286 116 268 100 280 88 264 76 276 64 262Z" fill="#F4F5FF"/>`,
});

/** A pattern in single rows, for shirts whose belt would cut through an even one. */
const rows = (ys: number[], step: number, drawn: (x: number, y: number) => string) =>
  ys.map((y) => scattered(drawn, y, y, step)).join('');

/**
 * The rows at 262 and 366 keep the flowers clear of the sash from 296 to 346. The bow's y of 321
 * is the middle of that sash and of its gold stripe, so the three move together.
 */
const wrappedTop = shirt({
  color: '#8B5BD6',
  neck: 'pointed',
  hem: 382,
  flare: 2,
  arms:
    wideSleeves('#7C4CC6', '#FFC1D6') +
    both(flower(58, 316, 22, '#FFC1D6') + flower(80, 270, 16, '#F4F5FF')),
  pattern: `${rows([262, 366], 40, (x, y) => flower(x, y, 18, '#FFC1D6'))}<path d="M116 204 158 268 148 282 96 214Z" fill="#FFC1D6"/><path d="M184 204 138 276 150 286 204 214Z" fill="#F4F5FF"/><path d="M60 296H240V346H60Z" fill="#E8505F"/><path d="M60 314H240V328H60Z" fill="${gold.base}"/>`,
  over: bow(150, 321, 40, '#FFC1D6'),
});

/**
 * The moon is an arc of radius 17 closed by one of 14. The two ends are about 27.8 apart, so 14 is
 * only just enough to span them. It turns around 150, 268 and so stays in its place.
 */
const starRobe = shirt({
  color: '#2B6FA8',
  neck: 'wide',
  trim: gold.base,
  waist: 8,
  hem: 384,
  flare: 14,
  arms:
    wideSleeves('#245F94', gold.base) +
    both(spark(58, 318, 20, gold.light) + spark(76, 272, 14, '#fff')),
  pattern: `${rows([300, 356], 34, (x, y) => spark(x, y, 14, gold.light))}${belt(gold.base, 322, 9)}`,
  over: `<path d="M150 250A17 17 0 1 0 167 272 14 14 0 0 1 150 250Z" fill="${gold.light}" transform="rotate(-20 150 268)"/>`,
});

const princessDress = shirt({
  color: '#FF8FB5',
  neck: 'square',
  trim: '#FFF1F5',
  waist: 12,
  hem: 380,
  flare: 18,
  arms: puffs('#FFB5CF', '#FFF1F5'),
  pattern: `<path d="M124 240 136 332H164L176 240Z" fill="#FFD6E4"/>${stroke('M128 262 171 278M172 262 129 278M131 290 167 306M169 290 133 306', '#E0608F', 3.5)}<path d="M60 332Q150 344 240 332V420H60Z" fill="#FFB5CF"/>${stroke('M112 340 96 390M136 342 130 392M164 342 170 392M188 340 204 390', '#F07FA8', 4)}`,
  over: `${steps(118, 182, 8)
    .map((x) => dot(x, 247, 3.8, '#fff'))
    .join('')}${bow(150, 334, 44, '#E0608F')}`,
});

/**
 * The long narrow rings follow the puffs, so they are painted over the lower ends of those. The
 * defaults for x and y never apply, as each pair holds two numbers.
 */
const royalDress = shirt({
  color: '#FFF8EA',
  neck: 'wide',
  trim: gold.base,
  waist: 12,
  hem: 384,
  flare: 20,
  arms:
    puffs('#FFF8EA', gold.base) + band('#FFF1D0', 40, LONG, 32) + band(gold.base, 116, LONG, 36),
  pattern: `<path d="M122 230 138 330H162L178 230Z" fill="${gold.base}"/><path d="M128 230 143 330H157L172 230Z" fill="#D63B55"/><path d="M60 330Q150 342 240 330V420H60Z" fill="${gold.base}"/><path d="M136 334 120 400H180L164 334Z" fill="#D63B55"/>${stroke('M108 338 90 394M192 338 210 394', gold.deep, 4)}`,
  over: `<path d="M96 213Q100 206 110 208 150 244 190 208 200 206 204 213 196 244 150 258 104 244 96 213Z" fill="#D63B55"/><path d="M96 213Q104 244 150 258 196 244 204 213L212 220Q202 260 150 272 98 260 88 220Z" fill="#fff"/>${[
    [102, 238],
    [124, 256],
    [176, 256],
    [198, 238],
  ]
    .map(([x = 0, y = 0]) => dot(x, y, 2.6, '#2B2140'))
    .join('')}${jewel(150, 262, 32, colors.action)}${jewel(150, 334, 24, colors.second)}`,
});

/** In the order of the item numbers: boys' shirts from cheap to dear, then girls'. */
export const shirts = [
  diamondTee,
  boltShirt,
  stripedShirt,
  hoodie,
  collegeJacket,
  flyingJacket,
  captainCoat,
  knightArmour,
  royalArmour,

  heartTee,
  rainbowTop,
  sailorBlouse,
  cardigan,
  frilledBlouse,
  wrappedTop,
  starRobe,
  princessDress,
  royalDress,
];
