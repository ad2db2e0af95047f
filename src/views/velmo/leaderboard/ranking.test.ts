import { ranked } from './ranking';

const places = (rows: Parameters<typeof ranked>[0]) => ranked(rows).map(({ index }) => index);

test('equal players share a place, and the next one follows without a gap', () => {
  const steps = [900, 900, 800, 700, 700].map((walkCount) => ({ walkCount }));
  expect(places(steps)).toEqual([1, 1, 2, 3, 3]);
  // With the same points, the higher tier wins.
  const points = [
    { tier: 5, value: 100 },
    { tier: 5, value: 100 },
    { tier: 5, value: 90 },
    { tier: 4, value: 90 },
  ];
  expect(places(points)).toEqual([1, 1, 2, 3]);
});

test('only the first hundred places are counted', () => {
  const rows = Array.from({ length: 101 }, (_, at) => ({ name: 'ann', walkCount: 200 - at }));
  expect(places(rows).slice(-2)).toEqual([100, undefined]);
});
