import { COUNTRY_FACTORS } from '@/config/exchangeRules';
import { exchangedAmount } from './exchangeAmounts';
import { exchangePairs, type Pair } from './exchangePairs';

const written = (way: readonly Pair[]) => way.map(({ from, to }) => `${from} to ${to}`).join(', ');

/** Every way from a kind through others, none of them twice, back to where it began. */
function circlesFrom(pairs: readonly Pair[], way: readonly Pair[]): Pair[][] {
  const [first] = way;
  const last = way.at(-1);
  if (first && last?.to === first.from) return [[...way]];
  return pairs
    .filter(({ from, to }) => (!last || from === last.to) && !way.some((one) => one.to === to))
    .flatMap((next) => circlesFrom(pairs, [...way, next]));
}

test('no circle of exchanges gives back more than it took, in any country', () => {
  const circles = circlesFrom(exchangePairs(false), []);
  expect(circles.map(written)).toContain('gKova to cKova, cKova to gKova');

  const countries = ['', ...Object.keys(COUNTRY_FACTORS)];
  const gains = countries.flatMap((country) =>
    circles
      .filter((way) => way.reduce((sum, pair) => exchangedAmount(pair, sum, country), 1000) > 1000)
      .map((way) => `${country}: ${written(way)}`),
  );
  expect(gains).toEqual([]);
});
