/*
 * Checks how two fields for the same value are judged when one of them is left. Leaving the first
 * judges the second again only if the first is in order and the second has a value.
 */
import { judged, typing } from './fieldState';
import { leaveAgain, leaveFirst } from './typedTwice';

const good = (value: string) => judged(typing(value), '');
const wrong = (value: string, error: string) => judged(typing(value), error);

test.each([
  ['follows it', '', 'ab', good('ab')],
  ['is told to differ', '', 'ac', wrong('ac', 'differs')],
  ['waits while nothing stands in it', '', '', typing('')],
  ['waits while the first is unfit', 'unfit', 'ac', typing('ac')],
])('a second field %s when the first is left', (_, error, second, again) => {
  const fields = { first: typing('ab'), again: typing(second) };
  // The first field gets its own error in each row, whatever becomes of the second.
  expect(leaveFirst(fields, error, 'differs')).toEqual({ first: wrong('ab', error), again });
});

test('a second field that is left is compared to the letter', () => {
  const leave = (second: string) =>
    leaveAgain({ first: typing('a@b.co'), again: typing(second) }, 'differs').again;
  expect(leave('a@b.co')).toEqual(good('a@b.co'));
  expect(leave('A@b.co')).toEqual(wrong('A@b.co', 'differs'));
});

test('without a text for the difference, the second field loses its mark in silence', () => {
  // The second field was judged good before the first one changed, so that mark must not survive
  // the comparison.
  const changed = { first: typing('better2027'), again: good('better2026') };
  expect(leaveFirst(changed, '', '').again).toEqual(typing('better2026'));
});
