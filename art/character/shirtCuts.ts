import { ARM, both, type Garment } from './body';
import { cloth, dot, SHADOW, shade, type steel, stroke } from './fabric';

/** The front and back edge around the neck. The back one shows only in shops, where nobody wears the shirt. */
const NECKS = {
  round: { front: 'M112 210Q150 234 188 210', back: 'Q150 198 112 210' },
  wide: { front: 'M102 215Q150 252 198 215', back: 'Q150 204 102 215' },
  pointed: { front: 'M116 208L150 258 184 208', back: 'Q150 196 116 208' },
  square: { front: 'M110 212 114 246H186L190 212', back: 'L188 229Q150 235 112 229' },
  high: { front: 'M129 203Q150 212 171 203', back: 'Q150 195 129 203' },
} as const;

interface Cut {
  neck?: keyof typeof NECKS;
  /** The height of its lower edge, and how much wider each side is there. */
  hem?: number;
  flare?: number;
  /** How much narrower each side is at the waist. */
  waist?: number;
  /** Without sleeves and shoulders. */
  bare?: boolean;
}

function outline({ neck = 'round', hem = 372, flare = 0, waist = 0, bare }: Cut) {
  const [left, right] = [93 + waist, 207 - waist];
  const shoulders = bare
    ? ['L204 217Q190 260 207 284', '93 284Q110 260 96 217']
    : ['L214 221Q222 226 220 242L207 284', '93 284L80 242Q78 226 86 221'];
  return `${NECKS[neck].front}${shoulders[0]}Q${right} 312 ${right} 330L${207 + flare} ${hem}Q150 ${hem + 11} ${93 - flare} ${hem}L${left} 330Q${left} 312 ${shoulders[1]}Z`;
}

/** A ring of cloth around both arms, between two distances from the shoulder. */
export const band = (color: string, from: number, to: number, width = 42) =>
  both(
    `<path d="${ARM}" fill="none" stroke="${color}" stroke-width="${width}" stroke-dasharray="0 ${from} ${to - from} 999"/>`,
  );

export const sleeves = (color: string, length: number, width = 42) =>
  both(dot(88, 242, width / 2, color)) + band(color, 0, length, width);

const SHORT = 46;
export const LONG = 126;

interface Shirt extends Cut {
  color: string;
  /** The sleeves; short ones unless given. */
  arms?: string;
  /** The colour of the bands at neck and hem. */
  trim?: string;
  /** Drawn on the cloth and cut off at its edges. */
  pattern?: string;
  /** Drawn last, and not cut off. */
  over?: string;
}

export function shirt(given: Shirt): Garment {
  const { color, neck = 'round', hem = 372, flare = 0, pattern = '', over = '' } = given;
  const trim = given.trim ?? shade(color, 0.25);
  const arms = given.arms ?? sleeves(shade(color, 0.08), SHORT);
  const edges =
    stroke(NECKS[neck].front, trim, 15) +
    stroke(`M${93 - flare} ${hem}Q150 ${hem + 11} ${207 + flare} ${hem}`, trim, 16);
  const side = `<path d="M202 190Q208 300 190 420H280V190Z" ${SHADOW}/>`;
  const worn = arms + cloth(outline(given), color, pattern + side + edges) + over;
  const inside = `<path d="${NECKS[neck].front}${NECKS[neck].back}Z" fill="${shade(trim, 0.45)}"/>`;
  return { worn, listed: inside + worn };
}

export const buttons = (color: string, ys: number[], x = 150, radius = 3.6) =>
  ys.map((y) => dot(x, y, radius, color)).join('');

export const belt = (color: string, y: number, height: number) =>
  `<path d="M60 ${y}Q150 ${y + 10} 240 ${y}V${y + height}Q150 ${y + height + 10} 60 ${y + height}Z" fill="${color}"/>`;

/** A pattern that makes a shirt look like an open jacket over another one. */
export const jacket = (color: string, inner: string) =>
  `<path d="M126 190H174L168 400H132Z" fill="${inner}"/><path d="M132 200V400M168 200V400" stroke="${shade(color, 0.3)}" stroke-width="5"/>`;

const shoulderPlate = (fill: string, edge: string) =>
  both(
    `<path d="M58 258Q56 212 98 212 114 214 112 232 96 240 88 264 72 268 58 258Z" fill="${fill}"/><path d="M58 258Q72 268 88 264 96 240 112 232L113 224Q92 230 82 256 70 260 58 250Z" fill="${edge}"/>`,
  );

interface Plates {
  metal: typeof steel;
  cloth: string;
  emblem: string;
  pattern?: string;
}

export const armour = ({ metal, cloth: below, emblem, pattern = '' }: Plates) =>
  shirt({
    color: metal.base,
    neck: 'high',
    trim: metal.deep,
    hem: 366,
    waist: 4,
    arms:
      sleeves(below, LONG, 38) +
      band(metal.base, 70, 122, 42) +
      band(metal.deep, 70, 76, 44) +
      band(metal.deep, 116, 122, 44),
    pattern: `<path d="M60 190H150V312H60Z" fill="${metal.light}"/><path d="M60 296Q150 330 240 296V330Q150 344 60 330Z" fill="${metal.deep}"/>${belt(below, 326, 14)}<path d="M122 336V400M150 336V400M178 336V400" stroke="${metal.deep}" stroke-width="4"/>${pattern}`,
    over: emblem + shoulderPlate(metal.light, metal.deep),
  });

export const puffs = (color: string, edge: string) =>
  both(
    `<path d="M66 270Q48 256 54 232 62 208 90 212 112 218 104 250 98 274 92 280Q78 280 66 270Z" fill="${color}"/><path d="M72 222Q64 240 70 262M90 218Q82 240 84 270" stroke="${shade(color, 0.18)}" stroke-width="4" stroke-linecap="round" fill="none"/><path d="M64 264Q78 276 96 274L94 286Q76 288 61 275Z" fill="${edge}"/>`,
  );

export const wideSleeves = (color: string, edge: string) =>
  both(
    `<path d="M90 219Q72 221 66 242 46 290 34 350 52 366 74 364 84 316 106 262L104 222Z" fill="${color}"/><path d="M36 338 34 350Q52 366 74 364L76 352Q54 352 36 338Z" fill="${edge}"/>`,
  );
