import { GeoJSONVT } from '@maplibre/geojson-vt';
import { fromGeojsonVt } from '@maplibre/vt-pbf';

/** Positions within a piece are whole numbers up to this one. */
const EXTENT = 8192;

type Layers = Record<string, GeoJSON.GeoJSON>;

/** Cuts the map into 2 to the power of `level` columns and as many rows. Gives the file of each piece. */
export function cutAt(level: number, layers: Layers): (x: number, y: number) => Uint8Array {
  const cut = Object.entries(layers).map(([name, shapes]) => {
    // The last level keeps every point. One before it, those that nobody would see are left out.
    const options = { maxZoom: level + 1, indexMaxZoom: level, extent: EXTENT, tolerance: 1 };
    return [name, new GeoJSONVT(shapes, { ...options, indexMaxPoints: 0, buffer: 64 })] as const;
  });
  return (x, y) => {
    const pieces = cut.flatMap(([name, index]) => {
      const piece = index.getTile(level, x, y);
      return piece?.features.length ? [[name, piece]] : [];
    });
    return fromGeojsonVt(Object.fromEntries(pieces), { version: 2, extent: EXTENT });
  };
}
