import { DEFAULT_MAP_CENTER, TILE_MAX_UNITS } from '@/config/landNumbers';
import { DAY_MS } from '@/rules/dates';
import { type Position, quadKeyOf, tileAt } from '@/rules/tiles';
import { neighbour, sharesOf } from '../land/lands';
import { credit, openMember } from '../land/members';
import type { Holding, Lands } from '../state';

const OWNERS = ['emily', 'felix', 'grace', 'henry', 'irene'] as const;

const ownerAt = (turn: number) => OWNERS[turn % OWNERS.length] ?? OWNERS[0];

/** Tiles around the start of the map: columns and rows from it, and how many shares are free. */
const NEAR_START: readonly [right: number, down: number, free: number, alice?: Partial<Holding>][] =
  [
    [0, -2, 4081],
    [0, -1, 2880],
    [1, -1, 3504],
    [-1, 0, 1216],
    [0, 0, 3120, { standard: 4, standardCoupon: 1 }],
    [1, 0, 2044, { standard: 2 }],
    [2, 0, 4012],
    [0, 1, 3871],
    [1, 1, 0],
    [2, 1, 2990],
    [1, 2, 3808, { standard: 1, lbLand: 2 }],
    [0, 3, 3977],
    [2, 3, 4090],
  ];

const PLACES: readonly Position[] = [
  { longitude: 139.69, latitude: 35.69 },
  { longitude: 121.47, latitude: 31.23 },
  { longitude: 106.66, latitude: 10.76 },
  { longitude: 106.85, latitude: -6.21 },
  { longitude: 77.21, latitude: 28.61 },
  { longitude: 3.38, latitude: 6.52 },
  { longitude: 13.4, latitude: 52.52 },
  { longitude: -0.13, latitude: 51.51 },
  { longitude: -9.14, latitude: 38.72 },
  { longitude: -74.0, latitude: 40.71 },
  { longitude: -118.24, latitude: 34.05 },
  { longitude: -46.63, latitude: -23.55 },
  { longitude: 151.21, latitude: -33.87 },
  // The date line runs through this island.
  { longitude: -179.98, latitude: -16.85 },
];

/** Around each place, land is owned in this pattern of columns and rows. */
const PLACE_TILES: readonly (readonly [right: number, down: number])[] = [
  [0, -1],
  [1, -1],
  [-1, 0],
  [0, 0],
  [1, 0],
  [2, 0],
  [-1, 1],
  [0, 1],
  [0, 2],
];

const NOTHING: Holding = { standard: 0, standardCoupon: 0, lbLand: 0, bought: 0 };

/** Shares of some hundred tiles, and what alice and bruno bring to buy more. */
export function fillDemoLands(lands: Lands, now: number): void {
  const { tiles } = lands;
  const start = now - 90 * DAY_MS;

  /** Two users share what is sold of the tile. */
  const sellTo = (quadKey: string, sold: number, turn: number) => {
    const half = Math.floor(sold / 2);
    tiles[quadKey] = {
      ...tiles[quadKey],
      ...(half > 0 && { [ownerAt(turn)]: { ...NOTHING, standard: half, bought: start } }),
      [ownerAt(turn + 1)]: { ...NOTHING, standard: sold - half, bought: start },
    };
  };

  const middle = tileAt(DEFAULT_MAP_CENTER);
  for (const [turn, [right, down, free, alice]] of NEAR_START.entries()) {
    const quadKey = quadKeyOf(neighbour(middle, right, down));
    const own = { ...NOTHING, ...alice, bought: start + turn * DAY_MS };
    if (alice) tiles[quadKey] = { alice: own };
    sellTo(quadKey, TILE_MAX_UNITS - free - sharesOf(own), turn);
  }
  for (const [place, position] of PLACES.entries()) {
    const centre = tileAt(position);
    for (const [turn, [right, down]] of PLACE_TILES.entries()) {
      const sold = 1 + ((place * 977 + turn * 613) % 3000);
      sellTo(quadKeyOf(neighbour(centre, right, down)), sold, place + turn);
    }
  }

  openMember(lands, 'alice', start, { coins: 100_000, premium: true });
  credit(lands, 'alice', 'lbKova', 100_000, 'Welcome', start);
  openMember(lands, 'bruno', start, { mustChoose: true });
}
