/*
 * Guards the list of exchange pairs against circles that pay: it builds each closed chain of
 * exchanges and sends 1000 units through it for each country.
 */
import { COUNTRY_FACTORS } from '@/config/exchangeRates';
import { exchangedAmount } from './exchangeAmounts';
import { exchangePairs, type Pair } from './exchangePairs';

const written = (way: readonly Pair[]) => way.map(({ from, to }) => `${from} to ${to}`).join(', ');

/** All chains of exchanges that lead back to the kind they began with and use no kind twice. */
function circlesFrom(pairs: readonly Pair[], way: readonly Pair[]): Pair[][] {
  const [first] = way;
  const last = way.at(-1);
  if (first && last?.to === first.from) return [[...way]];
  // Each step must start at the kind reached last and lead to one not reached before, so the
  // search ends.
  return pairs
    .filter(({ from, to }) => (!last || from === last.to) && !way.some((one) => one.to === to))
    .flatMap((next) => circlesFrom(pairs, [...way, next]));
}

test('no chain of exchanges leads back to a kind with more of it, in any country', () => {
  // The full list also covers users without verification, whose pairs are a part of it.
  const circles = circlesFrom(exchangePairs(false), []);
  expect(circles.map(written)).toContain('gKova to cKova, cKova to gKova');

  const countries = ['', ...Object.keys(COUNTRY_FACTORS)];
  // Each exchange passes its result on to the next. From gKova to cKova and back, two fees leave
  // 998 of 1000.
  const gains = countries.flatMap((country) =>
    circles
      .filter((way) => way.reduce((sum, pair) => exchangedAmount(pair, sum, country), 1000) > 1000)
      .map((way) => `${country}: ${written(way)}`),
  );
  expect(gains).toEqual([]);
});
