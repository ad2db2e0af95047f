import { readFileSync } from 'node:fs';
import { feature, mesh } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';

export type Countries = Topology<{
  countries: GeometryCollection<{ name: string }>;
  land: GeometryCollection;
}>;

/** Reads a file of the package `world-atlas`. */
export const readAtlas = (file: string): Countries =>
  JSON.parse(readFileSync(require.resolve(`world-atlas/${file}`), 'utf8'));

/**
 * The atlas counts longitudes from -180 to 180, so a line that crosses the date line jumps there from one
 * side of the map to the other. This lets it run on beyond the map's edge.
 */
function unrolled(line: readonly GeoJSON.Position[]): GeoJSON.Position[] {
  let turns = 0;
  return line.map(([longitude = 0, latitude = 0], at) => {
    const step = longitude - (line[at - 1]?.[0] ?? longitude);
    if (Math.abs(step) > 180) turns -= Math.sign(step);
    return [longitude + 360 * turns, latitude];
  });
}

/** The outline of Antarctica runs once around the world. On a flat map it also needs a lower edge. */
function closed(ring: GeoJSON.Position[]): GeoJSON.Position[] {
  const [first, last] = [ring[0], ring.at(-1)];
  if (!first || !last || first[0] === last[0]) return ring;
  return [...ring, [last[0] ?? 0, -90], [first[0] ?? 0, -90], first];
}

/** The polygons of a country, or of all land. Each has its outline first and then its holes. */
export function polygonsOf({ geometry }: GeoJSON.Feature): GeoJSON.Position[][][] {
  const flat = (polygon: GeoJSON.Position[][]) => polygon.map((ring) => closed(unrolled(ring)));
  if (geometry.type === 'Polygon') return [flat(geometry.coordinates)];
  return geometry.type === 'MultiPolygon' ? geometry.coordinates.map(flat) : [];
}

const lines = ({ coordinates }: GeoJSON.MultiLineString): GeoJSON.MultiLineString => ({
  type: 'MultiLineString',
  coordinates: coordinates.map(unrolled),
});

/** What is drawn of the countries. A line that two of them share is a border, all others are coasts. */
export const shapesOf = (atlas: Countries): Record<string, GeoJSON.Geometry> => ({
  land: {
    type: 'MultiPolygon',
    coordinates: feature(atlas, atlas.objects.land).features.flatMap(polygonsOf),
  },
  coasts: lines(mesh(atlas, atlas.objects.countries, (one, other) => one === other)),
  borders: lines(mesh(atlas, atlas.objects.countries, (one, other) => one !== other)),
});
