/** Numbers as texts for the screen. They are never rounded up, so no balance looks too high. */

type Numeric = number | string | null | undefined;

interface Digits {
  negative: boolean;
  whole: string;
  fraction: string;
}

/** Takes the digits from the number's text, since calculating with fractions would change them. */
function digitsOf(value: number): Digits {
  const [mantissa = '0', exponent = '0'] = String(
    Number.isFinite(value) ? Math.abs(value) : 0,
  ).split('e');
  const [head = '0', tail = ''] = mantissa.split('.');
  const digits = head + tail;
  const point = head.length + Number(exponent);
  return {
    negative: value < 0,
    whole: point > 0 ? digits.slice(0, point).padEnd(point, '0') : '0',
    fraction: point > 0 ? digits.slice(point) : '0'.repeat(-point) + digits,
  };
}

const groupByThrees = (digits: string, separator: string) =>
  digits.replace(/\B(?=(\d{3})+$)/g, () => separator);

const withoutLeadingZeros = (digits: string) => digits.replace(/^0+(?=\d)/, '') || '0';

const hasValue = (digits: string) => /[1-9]/.test(digits);

/** Gives the number 0 for an empty or zero value, else a text. A fraction of zeros is left out. */
export function formatNumber(
  value: Numeric,
  decimals = 0,
  decimalSeparator = '.',
  thousandsSeparator = ',',
): string | 0 {
  const number = Number(value);
  if (!number || !Number.isFinite(number)) return 0;
  const { negative, whole, fraction } = digitsOf(number);
  const shown = fraction.slice(0, Math.max(decimals, 0));
  const sign = negative && hasValue(whole + shown) ? '-' : '';
  const tail = hasValue(shown) ? decimalSeparator + shown : '';
  return sign + groupByThrees(whole, thousandsSeparator) + tail;
}

/** The English noun that stands behind a number: `tile` after 1, else `tiles`. */
export const nounAfter = (count: number, noun: string): string => (count === 1 ? noun : `${noun}s`);

/** A number with its English noun: `1 tile`, `2 tiles`. */
export const counted = (count: number, noun: string): string =>
  `${formatNumber(count)} ${nounAfter(count, noun)}`;

/** Gives the whole part and the fraction apart. The fraction always has `decimals` digits. */
export function number_kova_format(
  value: Numeric,
  decimals: number,
  _decimalSeparator?: string,
  thousandsSeparator = ',',
): [whole: string, fraction?: string] {
  const { negative, whole, fraction } = digitsOf(Number(value));
  const count = Number.isFinite(decimals) ? Math.max(decimals, 0) : 0;
  const shown = fraction.slice(0, count).padEnd(count, '0');
  const sign = negative && hasValue(whole + shown) ? '-' : '';
  const head = sign + groupByThrees(whole, thousandsSeparator);
  return count > 0 ? [head, shown] : [head];
}

/** Formats an amount while the user types it: `1,0a00` becomes `1,000`. */
export const formatNumberInput = (text: string): string =>
  groupByThrees(withoutLeadingZeros(text.replace(/\D/g, '')), ',');

/** The same with a fraction. `12.` stays as it is, since the user may go on typing. */
export function formatDecimalInput(
  text: string,
  decimals = 0,
  decimalSeparator = '.',
  thousandsSeparator = ',',
): string {
  const [whole = '', ...rest] = text.replace(/[^\d.]/g, '').split('.');
  if (!whole && rest.length === 0) return '';
  const head = groupByThrees(withoutLeadingZeros(whole), thousandsSeparator);
  if (rest.length === 0 || decimals <= 0) return head;
  return head + decimalSeparator + rest.join('').slice(0, decimals);
}
