import { readAtlas, shapesOf } from './countries';
import { cutAt } from './cut';
import { cityNames, countryNames, type Name, repeatedCountryNames } from './names';

const together = (features: Name[]): GeoJSON.FeatureCollection => ({
  type: 'FeatureCollection',
  features,
});

/** Covers the whole map, and so each of its pieces. */
const EVERYWHERE: GeoJSON.Polygon = {
  type: 'Polygon',
  coordinates: [
    [
      [-180, 89],
      [180, 89],
      [180, -89],
      [-180, -89],
      [-180, 89],
    ],
  ],
};

const CUTTERS = {
  0: () => {
    const countries = readAtlas('countries-50m.json');
    return cutAt(0, { ...shapesOf(countries), names: together(countryNames(countries)) });
  },
  4: () => {
    const countries = readAtlas('countries-10m.json');
    const names = [...repeatedCountryNames(countries), ...cityNames()];
    return cutAt(4, { piece: EVERYWHERE, ...shapesOf(countries), names: together(names) });
  },
};

const ready: { [Level in keyof typeof CUTTERS]?: ReturnType<typeof cutAt> } = {};

/** One piece of the map as a vector tile, the form that map engines load. */
export function pieceOf(level: keyof typeof CUTTERS, x: number, y: number): Uint8Array {
  ready[level] ??= CUTTERS[level]();
  return ready[level](x, y);
}
