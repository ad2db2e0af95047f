import { splitHighlight } from './splitHighlight';

test.each([
  ['clear___START_HIGHLIGHT___photo  ___END_HIGHLIGHT___. ', ['clear ', 'photo', '.']],
  ['A ___START_HIGHLIGHT___b___END_HIGHLIGHT___c', ['A ', 'b', ' c']],
])('"%s" is parted by single blanks, and loses its marks', (text, parts) => {
  expect(splitHighlight(text)).toEqual(parts);
});
