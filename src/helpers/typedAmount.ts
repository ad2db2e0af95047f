import { formatDecimalInput } from './numbers';

/** Reads amounts as people type and paste them, on the keyboards of all languages. */

/** The text of a field in plain signs, and where the decimal point is in it: -1 if it has none. */
export interface AmountEntry {
  text: string;
  point: number;
}

/** The zeros of the digits that keyboards type: Latin, Arabic, Persian, Hindi, Burmese, Thai and wide ones. */
const ZEROS = Array.from('0٠۰०၀๐０', (zero) => zero.charCodeAt(0));
/** Persian keyboards type a slash for the decimal point. */
const POINTS = '.٫/．。';
const COMMAS = ',،，、';

/** Every sign becomes a digit, a point, a comma, or a blank, which counts for nothing. */
const plainSigns = (typed: string): string =>
  Array.from(typed, (sign) => {
    if (POINTS.includes(sign)) return '.';
    if (COMMAS.includes(sign)) return ',';
    const digit = ZEROS.map((zero) => sign.charCodeAt(0) - zero).find((at) => at >= 0 && at < 10);
    return digit ?? ' ';
  }).join('');

/** The digits of a text that is no amount, such as a code or a phone number. */
export const typedDigits = (typed: string): string => plainSigns(typed).replace(/\D/g, '');

/** A field that shows this text. It groups the digits by commas. */
export const shownEntry = (text: string): AmountEntry => ({ text, point: text.indexOf('.') });

/** What was added to an entry to get the text, if nothing else has changed but one sign taken away. */
function editOf({ text: before, point }: AmountEntry, text: string) {
  // The phone tells of changes only, so the field has meanwhile shown something else.
  if (text === before) return [];
  const grown = text.length - before.length;
  let at = 0;
  while (at < text.length && text[at] === before[at]) at += 1;
  const rest = before.slice(grown < 0 ? at + 1 : at);
  if (grown < -1 || !text.endsWith(rest)) return [];
  const isPointGone = grown < 0 && point === at;
  const pointNow = isPointGone ? -1 : point + (point < at ? 0 : grown);
  return [{ at, added: text.slice(at, at + Math.max(grown, 0)), point: pointNow }];
}

/** "1,234", "1,00,000" and "1.234.567": here no sign is a decimal point. */
const GROUPED = /^[1-9]\d{0,2}((,\d{2,3})*,\d{3}|(\.\d{3}){2,})$/;
/** "1.234", which a field for whole amounts takes for a thousand and more. */
const GROUPED_ONCE = /^[1-9]\d{0,2}\.\d{3}$/;

/** Finds the decimal point of a pasted text. It is the last sign between the digits, unless that groups them. */
function findPoint(text: string, isWhole: boolean): number {
  // "Rs. 500" and "2,5." have signs around the amount. Only ".5" begins with its decimal point.
  const found = /(^[.,])?\d(.*\d)?/.exec(text);
  if (!found) return -1;
  const [amount] = found;
  const last = Math.max(amount.lastIndexOf('.'), amount.lastIndexOf(','));
  if (last >= 0) {
    const digits = amount.replaceAll(' ', '');
    const isGrouped = GROUPED.test(digits) || (isWhole && GROUPED_ONCE.test(digits));
    return isGrouped ? -1 : found.index + last;
  }
  const end = found.index + amount.length;
  return /[.,]/.test(text.charAt(end)) ? end : -1;
}

/**
 * Reads the text of a field after a change. `held` is what the field may have held before: the text that it
 * shows, and on a busy phone the one typed last, which the field hasn't rewritten yet. By them the commas that
 * group the digits are told from those that the user types as a decimal point. In a field for whole amounts, nothing
 * that is typed is one.
 */
export function readAmount(
  typed: string,
  held: readonly AmountEntry[],
  decimals: number,
): AmountEntry {
  const text = plainSigns(typed);
  const isWhole = decimals === 0;
  const [edit] = held
    .flatMap((entry) => editOf(entry, text))
    .sort((one, other) => one.added.length - other.added.length);
  if (edit && !/[.,]/.test(edit.added)) return { text, point: edit.point };
  if (edit?.added.length === 1) {
    return { text, point: edit.point < 0 && !isWhole ? edit.at : edit.point };
  }
  return { text, point: findPoint(text, isWhole) };
}

/** Where the caret belongs once the field shows the amount in its own way: behind the same digit as before. */
export function caretIn(shown: string, { text, point }: AmountEntry, caret: number): number {
  const isBehindPoint = point >= 0 && point < caret;
  let before = text.slice(0, caret).replace(/\D/g, '').length + Number(isBehindPoint);
  let at = 0;
  for (; before > 0 && at < shown.length; at += 1) if (shown[at] !== ',') before -= 1;
  return at;
}

/** The amount of an entry: digits and a point. "12." keeps its point, since the user may go on typing. */
export function amountOf({ text, point }: AmountEntry, decimals: number): string {
  const digits = (part: string) => part.replace(/\D/g, '');
  const amount =
    point < 0 ? digits(text) : `${digits(text.slice(0, point))}.${digits(text.slice(point))}`;
  return formatDecimalInput(amount, decimals, '.', '');
}
