import { LABEL_BOUND, TILE_LEVEL } from '@/config/landNumbers';
import type { MapTile } from '@/store/slices/orbisfeld';

/** Half as long as the straight part of a number's plate, in degrees: the tile is 64 wide. */
const PLATE = ((7 / 64) * 360) / 2 ** TILE_LEVEL;

const polygonOf = ({ cell, status }: MapTile): GeoJSON.Feature => ({
  type: 'Feature',
  properties: { status },
  geometry: { type: 'Polygon', coordinates: [cell] },
});

/** The number at the tile's centre, and the line that is drawn thick and round below it as its plate. */
function numberOn({ canBuy, location: { longitude, latitude } }: MapTile): GeoJSON.Feature[] {
  const ends = [longitude - PLATE, longitude + PLATE].map((end) => [end, latitude]);
  return [
    { type: 'Feature', properties: {}, geometry: { type: 'LineString', coordinates: ends } },
    {
      type: 'Feature',
      properties: { freeShares: String(canBuy) },
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
    },
  ];
}

/**
 * The tiles, and on them how many shares are free. Only tiles with up to `maxFree` free shares get a
 * number, and none does without it.
 */
export const tileShapes = (
  tiles: readonly MapTile[],
  maxFree: number | undefined,
): GeoJSON.FeatureCollection => ({
  type: 'FeatureCollection',
  features: [
    ...tiles.map(polygonOf),
    ...tiles
      .filter(({ canBuy }) => maxFree !== undefined && canBuy !== LABEL_BOUND && canBuy <= maxFree)
      .flatMap(numberOn),
  ],
});
