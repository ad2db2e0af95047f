import { FIRST_HALF_LIFE } from '@/config/generalConstants';
import { computeKovaCoin } from './accrual';

/** The time that is so many hours after the rates were halved. */
const at = (hours: number) => FIRST_HALF_LIFE + hours * 3_600_000;
const NOW = at(10);
const notYet = { start: NOW };

test.each([
  ['started before the rates were halved', { start: at(-10) }, 6 + 3],
  ['started after that, two and a half hours ago', { start: at(7.5) }, 0.75],
  ['stopped before that', { start: at(-10), end: at(-5) }, 3],
  ['will stop later today', { start: at(0), end: at(20) }, 3],
  ['will start tomorrow', { start: at(34) }, 0],
])('computes the coin of a user who %s', (_, me, coin) => {
  expect(computeKovaCoin({ me, witness: [] }, NOW)).toBeCloseTo(coin, 9);
});

test('adds what the user earns through each invited one, until that one stops', () => {
  const invited = { userId: 'ben', amount: 0, verified: true, stopped: false };
  const witness = [
    { ...invited, start: at(-10) },
    { ...invited, start: at(-10), end: at(5), stopped: true },
  ];
  expect(computeKovaCoin({ me: notYet, witness }, NOW)).toBeCloseTo(4 + 2 + 4 + 1, 9);
});
