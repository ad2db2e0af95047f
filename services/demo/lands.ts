import { LAND_GRADES, LAND_PAYMENTS, PAYMENT_ALIAS_TARGET } from '@/api/contract/landRecords';
import { DEFAULT_MAP_CENTER, TILE_MAX_UNITS } from '@/config/landNumbers';
import { DAY_MS, startOfDay } from '@/rules/dates';
import { type Position, quadKeyOf, tileAt } from '@/rules/tiles';
import { countEarnings, payForLand } from '../land/earnings';
import { neighbour } from '../land/lands';
import { credit, openMember } from '../land/members';
import { NO_SHARES, transferShares } from '../land/purchase';
import type { Lands, ServiceState } from '../state';
import type { DemoEvent } from './wallets';

const OWNERS = ['emily', 'felix', 'grace', 'henry', 'irene'] as const;

const ownerAt = (turn: number) => OWNERS[turn % OWNERS.length] ?? OWNERS[0];

/** Tiles around the start of the map: columns and rows from it, and how many shares others hold. */
const NEAR_START: readonly [right: number, down: number, sold: number][] = [
  [0, -2, 15],
  [0, -1, 1216],
  [1, -1, 592],
  [-1, 0, 2880],
  [0, 0, 971],
  [1, 0, 2050],
  [2, 0, 84],
  [0, 1, 225],
  [1, 1, TILE_MAX_UNITS],
  [2, 1, 1106],
  [1, 2, 285],
  [0, 3, 119],
  [2, 3, 6],
];

const BY_COIN = { type: LAND_GRADES.standard, payment: PAYMENT_ALIAS_TARGET };
const BY_COUPON = { type: LAND_GRADES.standard, payment: LAND_PAYMENTS.coupon };
const BY_LBKOVA = { type: LAND_GRADES.premium, payment: LAND_PAYMENTS.lbKova };

/** What alice has bought, and how many days ago. */
const ORDERS = [
  { ago: 41, right: 0, down: 0, quantity: 4, ...BY_COIN },
  { ago: 39, right: 0, down: 0, quantity: 1, ...BY_COUPON },
  { ago: 26, right: 1, down: 0, quantity: 2, ...BY_COIN },
  { ago: 20, right: 1, down: 2, quantity: 1, ...BY_COIN },
  { ago: 13, right: 1, down: 2, quantity: 2, ...BY_LBKOVA },
] as const;

/** How many days ago alice was paid for her land. */
const SETTLED = [36, 29, 22, 15, 8, 1] as const;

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

const middle = tileAt(DEFAULT_MAP_CENTER);

/** Some hundred tiles in which others hold land. */
export function fillDemoLands(lands: Lands, now: number): void {
  const { tiles } = lands;
  const start = now - 90 * DAY_MS;

  /** Two users share what is sold of the tile. */
  const sellTo = (quadKey: string, sold: number, turn: number) => {
    const half = Math.floor(sold / 2);
    tiles[quadKey] = {
      ...(half > 0 && { [ownerAt(turn)]: { ...NO_SHARES, standard: half, bought: start } }),
      [ownerAt(turn + 1)]: { ...NO_SHARES, standard: sold - half, bought: start },
    };
  };

  for (const [turn, [right, down, sold]] of NEAR_START.entries()) {
    sellTo(quadKeyOf(neighbour(middle, right, down)), sold, turn);
  }
  for (const [place, position] of PLACES.entries()) {
    const centre = tileAt(position);
    for (const [turn, [right, down]] of PLACE_TILES.entries()) {
      const sold = 1 + ((place * 977 + turn * 613) % 3000);
      sellTo(quadKeyOf(neighbour(centre, right, down)), sold, place + turn);
    }
  }
  // They earn from today on: nobody can sign in as one of them and look at an earlier history.
  for (const owner of OWNERS) countEarnings(lands, owner, now);
}

/** Alice has bought land, and is paid for it each week. Bruno has only opened the map. */
export function landEvents(state: ServiceState, now: number): DemoEvent[] {
  const { lands } = state;
  const start = now - 90 * DAY_MS;
  const member = openMember(lands, 'alice', start, { premium: true });
  credit(lands, 'alice', 'lbKova', 116_000, 'Welcome', start);
  openMember(lands, 'bruno', start, { mustChoose: true });

  const purchases = ORDERS.map(({ ago, right, down, ...order }) => ({
    at: now - ago * DAY_MS,
    happen: (at: number) => {
      const quadKey = quadKeyOf(neighbour(middle, right, down));
      const buyer = { userId: 'alice', member };
      transferShares(state, buyer, { ...order, quadKey, mainnetId: buyer.userId }, at);
    },
  }));
  const settlements = SETTLED.map((ago, turn) => ({
    at: startOfDay(now) - ago * DAY_MS,
    // The first days were paid in gKova, so that its history has a settlement too.
    happen: (at: number) => payForLand(state, 'alice', at, turn === 0 ? 'gKova' : 'cKova'),
  }));
  return [...purchases, ...settlements];
}
