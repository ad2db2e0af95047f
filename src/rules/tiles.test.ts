/*
 * Checks that the tile functions agree with each other at the default level: a known place gives
 * its tile, the tile gives its quad key, and the key leads back to the tile.
 */
import { quadKeyOf, tileAt, tileCorner, tileOf } from './tiles';

it.each([
  ['Seoul', { longitude: 126.978, latitude: 37.5665 }, { x: 873, y: 396 }, '1321103201'],
  [
    'west of Greenwich',
    { longitude: -74.006, latitude: 40.7128 },
    { x: 301, y: 385 },
    '0320101103',
  ],
  [
    'south of the equator',
    { longitude: -46.6333, latitude: -23.5505 },
    { x: 379, y: 580 },
    '2103111211',
  ],
])('names the tile of a place %s', (_, place, tile, quadKey) => {
  expect(tileAt(place)).toEqual(tile);
  expect(quadKeyOf(tile)).toBe(quadKey);
  expect(tileOf(quadKey)).toEqual(tile);

  // A tile owns its north and west edges; the south and east ones belong to the next tile.
  // Latitude falls as `y` grows, so its comparisons point the other way.
  const corner = tileCorner(tile);
  const next = tileCorner({ x: tile.x + 1, y: tile.y + 1 });
  expect(place.longitude).toBeGreaterThanOrEqual(corner.longitude);
  expect(place.longitude).toBeLessThan(next.longitude);
  expect(place.latitude).toBeLessThanOrEqual(corner.latitude);
  expect(place.latitude).toBeGreaterThan(next.latitude);
});

it('finds a tile at the edges of the world and beyond the date line', () => {
  expect(tileAt({ longitude: -180, latitude: 90 })).toEqual({ x: 0, y: 0 });
  expect(tileAt({ longitude: 179.9, latitude: -90 })).toEqual({ x: 1023, y: 1023 });
  // (180 + 180) / 360 * 1024 is 1024, which wraps to column 0.
  expect(tileAt({ longitude: 180, latitude: 0 }).x).toBe(0);
  expect(tileAt({ longitude: 190, latitude: 10 })).toEqual(
    tileAt({ longitude: -170, latitude: 10 }),
  );
  expect(tileAt({ longitude: -190, latitude: 10 })).toEqual(
    tileAt({ longitude: 170, latitude: 10 }),
  );
  // Corners don't wrap, so the last column ends at 180 and not at -180.
  expect(tileCorner({ x: 1024, y: 1024 })).toEqual({
    longitude: 180,
    latitude: expect.closeTo(-85.05112878, 6),
  });
});

// Empty, too short, too long, and ten characters with a 4, which is no quad key digit.
it.each(['', '123', '12345678901', '1321103024'])('knows no tile "%s"', (quadKey) => {
  expect(tileOf(quadKey)).toBeUndefined();
});
