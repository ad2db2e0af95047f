/*
 * Checks what leaving either of two matching fields does to both. The expected states are built
 * with the same `typing` and `checkedField` that the code uses.
 */
import { blurConfirmation, blurFirst } from './confirmedField';
import { checkedField, typing } from './fieldState';

/**
 * Accepted, since the error is empty.
 */
const good = (value: string) => checkedField(typing(value), '');
const wrong = (value: string, error: string) => checkedField(typing(value), error);

// The first field holds "ab" in each row. `typing(...)` as the result means that the second field
// was left unchecked.
test.each([
  ['is valid if it is the same', '', 'ab', good('ab')],
  ['gets an error if it differs', '', 'ac', wrong('ac', 'differs')],
  ['is not compared while it is empty', '', '', typing('')],
  ['is not compared if the first has an error', 'too short', 'ac', typing('ac')],
])('when the user leaves the first field, the second %s', (_, error, second, confirmation) => {
  const fields = { first: typing('ab'), confirmation: typing(second) };
  // With an empty error `wrong` gives an accepted field, so this fits the rows without an error
  // too.
  expect(blurFirst(fields, error, 'differs')).toEqual({ first: wrong('ab', error), confirmation });
});

test('when the user leaves the second field, it must equal the first exactly', () => {
  const leave = (second: string) =>
    blurConfirmation({ first: typing('a@b.co'), confirmation: typing(second) }, 'differs')
      .confirmation;
  expect(leave('a@b.co')).toEqual(good('a@b.co'));
  // Capital letters count as a difference.
  expect(leave('A@b.co')).toEqual(wrong('A@b.co', 'differs'));
});

// The second field was valid before the first one changed. It must lose that, even with no error
// to show.
test('without a text for the difference, the second field gets no error', () => {
  const changed = { first: typing('better2027'), confirmation: good('better2026') };
  expect(blurFirst(changed, '', '').confirmation).toEqual(typing('better2026'));
});
