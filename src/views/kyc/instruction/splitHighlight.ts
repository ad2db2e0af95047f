const START = '___START_HIGHLIGHT___';
const END = '___END_HIGHLIGHT___';

/**
 * The parts of a text before, in and after the span that stands out. A blank parts them, also where
 * the text has none, but none stands before a full stop.
 */
export function splitHighlight(text: string): [before: string, highlight: string, after: string] {
  const [before = '', rest = ''] = text.split(START);
  const [highlight = '', after = ''] = rest.split(END).map((part) => part.trim());
  return [`${before.trim()} `, highlight, /^\p{P}/u.test(after) ? after : ` ${after}`];
}
