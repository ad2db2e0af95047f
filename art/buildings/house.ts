import { colors } from '@/config/theme';
import { mix } from '../svg';

type Roof = 'gable' | 'hip' | 'flat' | 'spire' | 'dome' | 'wall' | 'eaves' | 'temple';

/** One wing or tower of a house. With `aside` it is drawn twice, left and right of the middle. */
export interface Block {
  roof: Roof;
  width: number;
  floors: number;
  /** From the picture's middle to the block's own. */
  aside?: number;
}

export interface Colors {
  wall: string;
  roof: string;
  /** Of flags, spheres and beams; gold unless given. */
  trim?: string;
}

export const MIDDLE = 145;
/** The height of the ground on which houses stand. */
export const BASE = 282;
const FLOOR = 36;
/** Windows between the four columns of a temple; the door takes the place of the lowest middle one. */
const TEMPLE_WINDOWS = 3;
export const LIT = '#FFE3A1';

const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"${more}/>`;

const path = (line: string, fill: string) => `<path d="${line}" fill="${fill}"/>`;

/** Two tones with a hard edge: light falls from the left, so the right half of walls and roofs is darker. */
const lit = (name: string, color: string) =>
  `<linearGradient id="${name}"><stop offset=".5" stop-color="${color}"/><stop offset=".5" stop-color="${mix(color, colors.ground, 0.14)}"/></linearGradient>`;
const WALL = 'url(#wall)';
const ROOF = 'url(#roof)';

/** `left`, `right` and `top` are the edges of the wall below the roof. */
function roofOf({ roof, floors }: Block, left: number, right: number, top: number, trim: string) {
  const width = right - left;
  const middle = (left + right) / 2;
  switch (roof) {
    case 'gable': {
      const peak = top - width * 0.42;
      const chimney = width < 100 ? '' : rect(middle + width * 0.2, peak, 14, top - peak, ROOF);
      return chimney + path(`M${left - 9} ${top}L${middle} ${peak}L${right + 9} ${top}Z`, ROOF);
    }
    case 'hip':
      return path(
        `M${left - 8} ${top}L${left + 12} ${top - 30}H${right - 12}L${right + 8} ${top}Z`,
        ROOF,
      );
    case 'flat':
      return rect(left - 4, top - 5, width + 8, 8, ROOF);
    case 'spire': {
      const peak = top - width * 1.3;
      const flag = path(
        `M${middle} ${peak - 16}L${middle + 15} ${peak - 11}L${middle} ${peak - 5}Z`,
        trim,
      );
      return `${path(`M${left - 6} ${top}L${middle} ${peak}L${right + 6} ${top}Z`, ROOF)}${rect(middle - 1, peak - 17, 2, 19, trim)}${flag}`;
    }
    case 'dome': {
      const high = width * 0.85;
      const dome = `M${left + 2} ${top}C${left - width * 0.22} ${top - high * 0.6} ${middle - 4} ${top - high * 0.72} ${middle} ${top - high}C${middle + 4} ${top - high * 0.72} ${right + width * 0.22} ${top - high * 0.6} ${right - 2} ${top}Z`;
      return `${path(dome, ROOF)}${rect(middle - 1, top - high - 12, 2, 14, trim)}<circle cx="${middle}" cy="${top - high - 12}" r="4" fill="${trim}"/>${rect(left - 3, top - 3, width + 6, 6, trim)}`;
    }
    case 'wall': {
      const teeth = Math.max(3, Math.round(width / 18));
      const tooth = width / (teeth * 2 - 1);
      const drawn = Array.from({ length: teeth }, (_, at) =>
        rect(left + at * tooth * 2, top - 12, tooth, 10, ROOF),
      );
      return rect(left - 3, top - 4, width + 6, 9, ROOF) + drawn.join('');
    }
    case 'eaves':
      return Array.from({ length: floors }, (_, at) => {
        const y = top + at * FLOOR;
        const reach = 14 + at * 3;
        const inset = at === 0 ? 10 : -1;
        return path(
          `M${left - reach} ${y + 2}Q${left} ${y - 4} ${left + inset} ${y - 18}H${right - inset}Q${right} ${y - 4} ${right + reach} ${y + 2}Z`,
          ROOF,
        );
      }).join('');
    case 'temple': {
      const apart = (width - 10) / TEMPLE_WINDOWS;
      const drawn = Array.from({ length: TEMPLE_WINDOWS + 1 }, (_, at) =>
        rect(left + at * apart, top, 10, BASE - top, '#FFFFFF'),
      );
      const front = (reach: number, color: string) =>
        path(
          `M${middle - reach} ${top}L${middle} ${top - reach * 0.5}L${middle + reach} ${top}Z`,
          color,
        );
      const beam = rect(left - 8, top - 2, width + 16, 7, trim);
      return drawn.join('') + front(width / 2 + 12, ROOF) + front(width / 2 - 8, WALL) + beam;
    }
  }
}

interface Placed extends Block {
  /** The middle of its wall. */
  x: number;
  top: number;
}

/** Leaves out windows that a nearer block would half cover. */
function windows({ roof, width, floors, x: middle, top }: Placed, front: readonly Placed[]) {
  const count = roof === 'temple' ? TEMPLE_WINDOWS : Math.max(1, Math.floor(width / 27));
  const apart = width / count;
  return Array.from({ length: floors * count }, (_, at) => {
    const x = middle - width / 2 + apart * ((at % count) + 0.5);
    const floor = Math.floor(at / count);
    // Between two roofs of a pagoda there is less room than in other walls.
    const isLow = roof === 'eaves' && floor < floors - 1;
    const [y, height] = [top + floor * FLOOR + (isLow ? 5 : 12), isLow ? 11 : 15];
    const isBehind = front.some(
      (other) => Math.abs(x - other.x) < other.width / 2 + 9 && y + 15 > other.top,
    );
    const isDoor = middle === MIDDLE && y > BASE - FLOOR && Math.abs(x - MIDDLE) < 17;
    return isBehind || isDoor ? '' : rect(x - 5.5, y, 11, height, LIT, ' rx="2"');
  }).join('');
}

function drawPart(part: Placed, front: readonly Placed[], c: Colors) {
  const { x, top, width } = part;
  const [left, right] = [x - width / 2, x + width / 2];
  const door = rect(x - 10, BASE - 27, 20, 27, mix(c.roof, colors.ground, 0.45), ' rx="3"');
  return [
    rect(left, top, width, BASE - top, WALL),
    windows(part, front),
    x === MIDDLE ? door : '',
    roofOf(part, left, right, top, c.trim ?? colors.coin),
  ].join('');
}

/**
 * Draws a house from its blocks, the hindmost first. Let blocks that stand side by side touch: a narrow
 * gap would show scraps of the roof behind them.
 */
export function house(c: Colors, blocks: readonly Block[]) {
  const placed = blocks.flatMap((block): Placed[] => {
    const { aside, floors } = block;
    const places = aside ? [MIDDLE - aside, MIDDLE + aside] : [MIDDLE];
    return places.map((x) => ({ ...block, x, top: BASE - floors * FLOOR }));
  });
  const drawn = placed.map((part, at) => drawPart(part, placed.slice(at + 1), c));
  return `<defs>${lit('wall', c.wall)}${lit('roof', c.roof)}</defs>${drawn.join('')}`;
}
