import { colors } from '@/config/theme';
import { mix } from '../svg';

type Roof = 'gable' | 'hip' | 'flat' | 'spire' | 'dome' | 'wall' | 'eaves' | 'temple';

/** A part of a house. One beside the middle has a twin on the other side. */
export interface Block {
  roof: Roof;
  width: number;
  floors: number;
  /** How far from the middle. */
  aside?: number;
}

export interface Colors {
  wall: string;
  roof: string;
  /** The tips of the roofs, and the columns. */
  trim?: string;
}

export const MIDDLE = 145;
/** Where houses stand. */
export const BASE = 282;
const FLOOR = 36;
/** Across the front of a temple, between its columns. The middle one is the door. */
const TEMPLE_WINDOWS = 3;
export const LIT = '#FFE3A1';

const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"${more}/>`;

const path = (line: string, fill: string) => `<path d="${line}" fill="${fill}"/>`;

/** `left` and `right` are the ends of the wall, `top` is where it ends above. */
function roofOf(
  { roof: kind, floors }: Block,
  left: number,
  right: number,
  top: number,
  c: Colors,
) {
  const width = right - left;
  const middle = (left + right) / 2;
  const { roof, trim = colors.coin } = c;
  const ledge = rect(left - 4, top - 5, width + 8, 8, roof);
  switch (kind) {
    case 'gable': {
      const peak = top - width * 0.42;
      const chimney = width < 100 ? '' : rect(middle + width * 0.2, peak, 14, top - peak, roof);
      return chimney + path(`M${left - 9} ${top}L${middle} ${peak}L${right + 9} ${top}Z`, roof);
    }
    case 'hip':
      return path(
        `M${left - 8} ${top}L${left + 12} ${top - 30}H${right - 12}L${right + 8} ${top}Z`,
        roof,
      );
    case 'flat':
      return ledge;
    case 'spire': {
      const peak = top - width * 1.3;
      const flag = path(
        `M${middle} ${peak - 16}L${middle + 15} ${peak - 11}L${middle} ${peak - 5}Z`,
        trim,
      );
      return `${path(`M${left - 6} ${top}L${middle} ${peak}L${right + 6} ${top}Z`, roof)}${rect(middle - 1, peak - 17, 2, 19, trim)}${flag}`;
    }
    case 'dome': {
      const high = width * 0.85;
      const dome = `M${left + 2} ${top}C${left - width * 0.22} ${top - high * 0.6} ${middle - 4} ${top - high * 0.72} ${middle} ${top - high}C${middle + 4} ${top - high * 0.72} ${right + width * 0.22} ${top - high * 0.6} ${right - 2} ${top}Z`;
      return `${path(dome, roof)}${rect(middle - 1, top - high - 12, 2, 14, trim)}<circle cx="${middle}" cy="${top - high - 12}" r="4" fill="${trim}"/>${rect(left - 3, top - 3, width + 6, 6, trim)}`;
    }
    case 'wall': {
      const teeth = Math.max(3, Math.round(width / 18));
      const tooth = width / (teeth * 2 - 1);
      const drawn = Array.from({ length: teeth }, (_, at) =>
        rect(left + at * tooth * 2, top - 12, tooth, 10, roof),
      );
      return rect(left - 3, top - 4, width + 6, 9, roof) + drawn.join('');
    }
    case 'eaves':
      return Array.from({ length: floors }, (_, at) => {
        const y = top + at * FLOOR;
        const reach = 14 + at * 3;
        return path(
          `M${left - reach} ${y + 2}Q${left} ${y - 4} ${left + 10} ${y - 18}H${right - 10}Q${right} ${y - 4} ${right + reach} ${y + 2}Z`,
          roof,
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
      return drawn.join('') + front(width / 2 + 12, roof) + front(width / 2 - 8, c.wall) + beam;
    }
  }
}

interface Placed extends Block {
  /** Its middle. */
  x: number;
  top: number;
}

/** A window that a part in front would cut is left out. */
function windows({ roof, width, floors, x: middle, top }: Placed, front: readonly Placed[]) {
  const count = roof === 'temple' ? TEMPLE_WINDOWS : Math.max(1, Math.floor(width / 27));
  const apart = width / count;
  return Array.from({ length: floors * count }, (_, at) => {
    const x = middle - width / 2 + apart * ((at % count) + 0.5);
    const y = top + Math.floor(at / count) * FLOOR + 12;
    const isBehind = front.some(
      (other) => Math.abs(x - other.x) < other.width / 2 + 9 && y + 15 > other.top,
    );
    const isDoor = middle === MIDDLE && y > BASE - FLOOR && Math.abs(x - MIDDLE) < 17;
    return isBehind || isDoor ? '' : rect(x - 5.5, y, 11, 15, LIT, ' rx="2"');
  }).join('');
}

function drawPart(part: Placed, front: readonly Placed[], c: Colors) {
  const { x, top, width } = part;
  const [left, right] = [x - width / 2, x + width / 2];
  const door = rect(x - 10, BASE - 27, 20, 27, mix(c.roof, colors.ground, 0.45), ' rx="3"');
  return [
    rect(left, top, width, BASE - top, c.wall),
    rect(x, top, width / 2, BASE - top, mix(c.wall, colors.ground, 0.14)),
    windows(part, front),
    x === MIDDLE ? door : '',
    roofOf(part, left, right, top, c),
  ].join('');
}

/** A house of these parts, the hindmost first. */
export function house(c: Colors, blocks: readonly Block[]) {
  const placed = blocks.flatMap((block): Placed[] => {
    const { aside, floors } = block;
    const places = aside ? [MIDDLE - aside, MIDDLE + aside] : [MIDDLE];
    return places.map((x) => ({ ...block, x, top: BASE - floors * FLOOR }));
  });
  return placed.map((part, at) => drawPart(part, placed.slice(at + 1), c)).join('');
}
