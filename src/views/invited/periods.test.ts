import { coinFromInvited } from '@/rules/accrual';
import { periodLines, WITNESS_PERCENT } from './periods';

const date = (text: string) => Date.parse(`${text}T00:00Z`);
const NOW = date('2023-03-01');

const days = (start: string, end?: string) =>
  periodLines({ start: date(start), end: end === undefined ? end : date(end) }, NOW);

test.each([
  ['spans all periods', ['183', '365', '92'], days('2021-04-10', '2023-01-10')],
  ['ended before the first halving', ['30'], days('2021-04-10', '2021-05-10')],
  ['came and went in the second period', ['31'], days('2022-01-01', '2022-02-01')],
  ['came later, and still goes on', ['59'], days('2023-01-01')],
  ['will end in the future', ['59'], days('2023-01-01', '2024-01-01')],
  ['came this hour', [], days('2023-03-01')],
])('counts the days of a user who %s', (_, expected, lines) => {
  expect(lines.map((line) => line.days)).toEqual(expected);
});

test('the lines of the details add up to the amount beside them', () => {
  const span = { start: date('2021-04-10'), end: date('2023-01-10') };
  const sum = periodLines(span, NOW).reduce(
    (total, { days, rate }) =>
      total + (Number(days) * Number.parseFloat(rate) * WITNESS_PERCENT) / 100,
    0,
  );
  expect(sum).toBeCloseTo(coinFromInvited(span, NOW), 6);
});
