import { colors } from '@/config/theme';
import {
  bow,
  cloth,
  dot,
  fiveStar,
  flower,
  gold,
  jewel,
  SHADOW,
  spark,
  steel,
  stroke,
} from './fabric';

interface Shoe {
  color: string;
  sole?: string;
  /** Where it ends at the leg; skirts end above 455. */
  top?: number;
  pattern?: string;
  over?: string;
  below?: string;
}

const flatSole = (color: string) =>
  `<path d="M67 530H144V538Q144 544 138 544H75Q64 544 67 530Z" fill="${color}"/>`;

/** Only the left one is drawn. */
function shoe({ color, sole = '#F4F5FF', top = 494, pattern = '', over = '', below }: Shoe) {
  const ankle = top > 500 ? 100 : 93;
  const outline = `M${ankle} ${top}H144V533H69Q65 516 80 511 ${ankle - 3} 508 ${ankle} ${top}Z`;
  const shadow = `<path d="M132 ${top}H150V540H132Z" ${SHADOW}/>`;
  return (below ?? flatSole(sole)) + cloth(outline, color, pattern + shadow) + over;
}

const laces = (color: string, from: number, to: number) => {
  const rows = Array.from({ length: Math.floor((to - from) / 9) + 1 }, (_, at) => from + at * 9);
  return stroke(rows.map((y) => `M98 ${y}L112 ${y + 3}`).join(''), color, 4);
};

const toe = (color: string) => `<path d="M60 500Q92 506 92 540H60Z" fill="${color}"/>`;
const rim = (color: string, y: number, height = 8) =>
  `<path d="M80 ${y}H150V${y + height}H80Z" fill="${color}"/>`;

const sneaker = shoe({
  color: '#F4F5FF',
  sole: colors.danger,
  pattern: rim('#D5DAF2', 494, 5),
  over: laces(colors.danger, 505, 514),
});

const slipOn = shoe({
  color: '#6FB4FF',
  top: 503,
  pattern: `${toe('#F4F5FF')}<path d="M98 500H126L120 517H96Z" fill="#3F7FD0"/>`,
});

const highTop = shoe({
  color: colors.second,
  top: 470,
  pattern: toe('#F4F5FF') + rim('#5F41CC', 470, 6),
  over: `${laces('#F4F5FF', 482, 506)}${dot(128, 494, 9, '#F4F5FF')}${fiveStar(128, 494, 11, '#5F41CC')}`,
});

const runner = shoe({
  color: colors.action,
  top: 488,
  below: `<path d="M62 528H146L148 540Q148 546 140 546H72Q58 546 62 528Z" fill="#F4F5FF"/><path d="M62 538H148V540Q148 546 140 546H72Q62 546 62 538Z" fill="${colors.danger}"/>`,
  pattern: `${stroke('M84 536Q110 520 140 502M98 538Q120 526 146 512', '#06806A', 5)}${rim('#06806A', 488, 6)}`,
  over: laces('#F4F5FF', 502, 511),
});

const hikingBoot = shoe({
  color: '#B5763F',
  top: 466,
  below:
    '<path d="M65 528H145V546H134L130 541 124 546H112L108 541 102 546H90L86 541 80 546H66Z" fill="#5A3423"/>',
  pattern: toe('#8A5430') + rim('#E8D2A8', 466, 10),
  over: laces(colors.danger, 482, 509),
});

const cowboyBoot = shoe({
  color: '#8F4E2E',
  top: 456,
  below: '<path d="M64 530H144V546H120V539H76Q60 540 64 530Z" fill="#4A281B"/>',
  pattern: `<path d="M90 450H106L118 468 130 450H150V462L118 482 90 462Z" fill="#D99A5B"/>${stroke('M74 524Q94 512 112 524M104 490Q118 506 134 490', '#F0C48E', 3)}`,
  over: fiveStar(118, 496, 13, gold.base),
});

const captainBoot = shoe({
  color: '#7D2B45',
  top: 456,
  sole: '#3B1428',
  pattern: `${rim('#F4F5FF', 456, 14)}${rim(gold.base, 470, 5)}${stroke('M102 484V504', '#AB6F81', 5)}${stroke('M96 512H146', gold.base, 5)}`,
  over: `<path d="M112 505H124V519H112Z" fill="${gold.light}"/>`,
});

const ironBoot = shoe({
  color: steel.base,
  top: 458,
  sole: steel.deep,
  pattern: `<path d="M88 450H112V500L92 540H60V500Z" fill="${steel.light}"/>${rim('#4D5BD1', 458)}${stroke('M90 492H150M84 508 150 504M96 536 104 506M116 536 120 506', steel.deep, 4)}`,
});

const wing =
  '<path d="M96 486Q74 484 58 460 80 462 88 468 72 456 70 440 90 448 100 472Z" fill="#fff"/><path d="M96 486Q80 482 70 470 86 474 99 474Z" fill="#D5DAF2"/>';

const wingedBoot = shoe({
  color: gold.base,
  top: 456,
  sole: '#D63B55',
  pattern: `<path d="M88 450H110V500L90 540H60V500Z" fill="${gold.light}"/>${rim('#D63B55', 456, 9)}${stroke('M90 498H150M98 536 108 502', gold.deep, 4)}`,
  over: wing + jewel(118, 482, 18, colors.action, gold.deep),
});

const ballerina = shoe({
  color: '#FF8FB5',
  sole: '#C9537F',
  top: 512,
  pattern: '<path d="M94 508H136Q134 524 112 524 96 522 94 508Z" fill="#FFD9E6"/>',
  over: bow(90, 520, 20, '#E0608F'),
});

const sandal = `<path d="M72 534H144V540Q144 544 138 544H78Q70 544 72 534Z" fill="#B5763F"/>${stroke('M106 531Q108 516 122 514 138 516 140 531M80 532Q82 522 94 520 102 522 104 532', '#FF8F7A', 8)}${flower(123, 514, 18, '#FFF6E8')}`;

const sock =
  '<path d="M104 468H143V520H100Z" fill="#F4F5FF"/><path d="M100 466q5-5 10 0 5-5 11 0 5-5 11 0 5-5 13 0V478q-6 5-12 0-6 5-11 0-6 5-11 0-6 5-11 0Z" fill="#D5DAF2"/>';

const strapShoe =
  sock +
  shoe({
    color: '#4D5BD1',
    sole: '#2C3690',
    top: 512,
    pattern: '<path d="M94 505H134Q132 524 114 524 98 522 94 505Z" fill="#F4F5FF"/>',
    over: stroke('M101 508H142', '#4D5BD1', 6) + dot(108, 508, 3.5, gold.base),
  });

const rollerSkate = shoe({
  color: '#F4F5FF',
  top: 466,
  below: `<path d="M68 526H144V535H68Z" fill="${colors.second}"/>${[80, 104, 132].map((x) => dot(x, 540, 8.5, '#FF6B7A') + dot(x, 540, 3, '#FFE3E6')).join('')}`,
  pattern: `${rim('#FF9CC6', 466, 9)}${toe('#FF9CC6')}${stroke('M124 480V530', '#FF9CC6', 7)}`,
  over: laces(colors.second, 484, 511),
});

const winterBoot = shoe({
  color: '#C9537F',
  top: 468,
  sole: '#5A2848',
  pattern: stroke('M86 518Q104 508 112 494', '#DC8FAC', 5),
  over: `${[99, 110, 121, 132, 139].map((x, at) => dot(x, 470 + (at % 2) * 2, 9, '#FFF6E8')).join('')}${dot(108, 492, 6, '#FFF6E8')}${dot(118, 500, 6, '#FFF6E8')}`,
});

const woodenSandal = `<path d="M82 534H96V546H82ZM120 534H134V546H120Z" fill="#A5683F"/><path d="M96 478H143V528H76Q74 516 86 510 96 506 96 478Z" fill="#F4F5FF"/><path d="M70 527H144V536H70Z" fill="#D99A5B"/>${stroke('M84 526Q92 510 108 502M112 526Q112 512 106 504', '#E8505F', 6)}${stroke('M98 480H141', '#FFC1D6', 5)}`;

const starBoot = shoe({
  color: '#2B6FA8',
  top: 470,
  sole: '#184A78',
  pattern: `<path d="M88 464H150V474L140 486 130 474 119 486 108 474 97 486 88 474Z" fill="${gold.base}"/>`,
  over: `${stroke('M74 528Q56 528 56 514 58 506 66 508', '#2B6FA8', 9)}${dot(66, 506, 6.5, gold.base)}${spark(116, 508, 18, gold.light)}`,
});

/** With a heel. */
const fineSole = (color: string) =>
  `<path d="M68 528 110 532 128 528H144V546H132L128 536 104 541H76Q64 540 68 528Z" fill="${color}"/>`;

const glassSlipper = shoe({
  color: '#BDEBFF',
  top: 508,
  below: fineSole('#7CC4EE'),
  pattern: `<path d="M96 504H136Q134 524 114 524 98 522 96 504Z" fill="#E9F9FF"/>${stroke('M74 524 88 516', '#fff', 5)}`,
  over: jewel(94, 519, 16, '#FF9CC6', '#fff') + spark(134, 516, 18, '#fff'),
});

const royalBoot = shoe({
  color: '#FFF8EA',
  top: 456,
  below: fineSole(gold.deep),
  pattern: `${rim(gold.base, 456, 10)}${toe(gold.base)}${stroke('M98 476 140 492M140 476 98 492M98 494 140 508M140 494 98 508', '#D63B55', 4)}`,
  over: jewel(119, 466, 20, colors.second) + dot(84, 520, 4, '#fff'),
});

/** From plain to rich, twice. */
export const leftShoes = [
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
  strapShoe,
  rollerSkate,
  winterBoot,
  woodenSandal,
  starBoot,
  glassSlipper,
  royalBoot,
];

/** As they stand in a shop: one behind the other. */
export const shoePair = (left: string) => `<g transform="translate(40 -14)">${left}</g>${left}`;
