import { feature } from 'topojson-client';
import { polygonsOf, readAtlas, shapesOf } from './countries';
import { countryNames, repeatedCountryNames, spansAt } from './names';

const atlas = readAtlas('countries-110m.json');

test('no line or outline jumps from one side of the map to the other', () => {
  const { land, coasts, borders } = shapesOf(atlas);
  const lines = [land, coasts, borders].flatMap((shape) => {
    if (shape?.type === 'MultiPolygon') return shape.coordinates.flat();
    return shape?.type === 'MultiLineString' ? shape.coordinates : [];
  });
  // The lower edge of Antarctica, which no map shows.
  const isBelow = ([, latitude]: GeoJSON.Position) => latitude === -90;
  const jumps = lines.flatMap((line) =>
    line.filter((position, at) => {
      const next = line[at + 1] ?? position;
      return Math.abs((next[0] ?? 0) - (position[0] ?? 0)) > 180 && !isBelow(next);
    }),
  );
  expect(lines.length).toBeGreaterThan(100);
  expect(jumps).toEqual([]);
});

test('every name stands in its own country', () => {
  const countries = new Map(
    feature(atlas, atlas.objects.countries).features.map((country) => [
      country.properties.name,
      polygonsOf(country),
    ]),
  );
  const isInside = ({ geometry, properties }: ReturnType<typeof countryNames>[number]) => {
    const [longitude = 0, latitude = 0] = geometry.coordinates;
    return countries
      .get(properties.name)
      ?.some((rings) =>
        spansAt(rings, latitude).some(({ from, to }) => from <= longitude && longitude <= to),
      );
  };
  const names = [...countryNames(atlas), ...repeatedCountryNames(atlas)];
  expect(names.filter((name) => !isInside(name))).toEqual([]);
  // In the tile view Brazil is larger than a window.
  expect(names.filter(({ properties }) => properties.name === 'Brazil').length).toBeGreaterThan(50);
});
