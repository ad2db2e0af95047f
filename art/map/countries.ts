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

/** The shapes end at the date line and at the south pole, where no coast is. */
const EDGE = 0.001;
const isOnEdge = ([longitude = 0, latitude = 0]: GeoJSON.Position) =>
  180 - Math.abs(longitude) < EDGE || latitude < EDGE - 90;

/** The line without its parts that run along the edge of the map. */
function withoutEdges(line: readonly GeoJSON.Position[]): GeoJSON.Position[][] {
  const parts: GeoJSON.Position[][] = [];
  let part: GeoJSON.Position[] = [];
  for (const [at, position] of line.entries()) {
    const next = line[at + 1];
    part.push(position);
    if (next && !(isOnEdge(position) && isOnEdge(next))) continue;
    if (part.length > 1) parts.push(part);
    part = [];
  }
  return parts;
}

const lines = (mesh: GeoJSON.MultiLineString): GeoJSON.MultiLineString => ({
  ...mesh,
  coordinates: mesh.coordinates.flatMap(withoutEdges),
});

/** What is drawn of the countries. A line that two of them share is a border, all others are coasts. */
export const shapesOf = (atlas: Countries) => ({
  land: feature(atlas, atlas.objects.land),
  coasts: lines(mesh(atlas, atlas.objects.countries, (one, other) => one === other)),
  borders: lines(mesh(atlas, atlas.objects.countries, (one, other) => one !== other)),
});
