import { FIRST_HALF_LIFE } from '@/config/generalConstants';
import { computeKovaCoin } from './accrual';

/** The time that is so many hours after the rates were halved. */
const at = (hours: number) => FIRST_HALF_LIFE + hours * 3_600_000;
const NOW = at(10);
const notYet = { start: NOW };

test.each([
  ['alone, before and after the halving', { start: at(-10) }, 6 + 3],
  ['alone, from after it on, with a part of an hour', { start: at(7.5) }, 0.75],
  ['alone, until an end before it', { start: at(-10), end: at(-5) }, 3],
  ['with an end to come', { start: at(0), end: at(20) }, 3],
  ['from tomorrow on', { start: at(34) }, 0],
])('the user earns %s', (_, me, coin) => {
  expect(computeKovaCoin({ me, witness: [] }, NOW)).toBeCloseTo(coin, 9);
});

test('everybody invited earns for the user, until they stop', () => {
  const invited = { userId: 'ben', amount: 0, verified: true, stopped: false };
  const witness = [
    { ...invited, start: at(-10) },
    { ...invited, start: at(-10), end: at(5), stopped: true },
  ];
  expect(computeKovaCoin({ me: notYet, witness }, NOW)).toBeCloseTo(4 + 2 + 4 + 1, 9);
});
