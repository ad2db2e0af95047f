import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { useAmountInput } from './useAmountInput';

interface FieldProps {
  start?: string;
  decimals?: number;
  max?: number;
}

let amount = '';

function Field({ start = '', decimals = 6, max = Number.POSITIVE_INFINITY }: FieldProps) {
  const [held, setHeld] = useState(start);
  amount = held;
  const onChange = (read: string) => setHeld(Number(read) > max ? String(max) : read);
  return <TextInput testID="field" {...useAmountInput({ amount: held, onChange, decimals })} />;
}

const shown = (): string => screen.getByTestId('field').props.value;
const change = (text: string) => fireEvent.changeText(screen.getByTestId('field'), text);

/** Each key comes once the field shows what it has made of the last one. */
const type = (keys: string) => {
  for (const key of keys) change(shown() + key);
};
/** Each key comes before that, so the phone sends the text without the field's commas. */
const typeFast = (keys: string) => {
  for (const at of Array.from(keys).keys()) change(keys.slice(0, at + 1));
};

function expectShown(text: string) {
  expect(shown()).toBe(text);
  expect(amount).toBe(text.replaceAll(',', ''));
}

function expectEntered(text: string, typed: string, pasted: string) {
  type(text);
  expectShown(typed);
  change('');
  typeFast(text);
  expectShown(typed);
  change('');
  change(text);
  expectShown(pasted);
}

test.each([
  // What people write   typed      pasted
  ['2,5', '2.5', '2.5'],
  ['2.5', '2.5', '2.5'],
  [',5', '0.5', '0.5'],
  ['0,125', '0.125', '0.125'],
  ['12345,67', '12,345.67', '12,345.67'],
  ['1234567', '1,234,567', '1,234,567'],
  ['1234,567', '1,234.567', '1,234.567'],
  ['0.1234567', '0.123456', '0.123456'],
  ['004', '4', '4'],
  ['12,', '12.', '12.'],
  ['1,2,3', '1.23', '12.3'],
  // Whoever types the comma sees at once that it is a decimal one. A pasted one may group the digits.
  ['1,234', '1.234', '1,234'],
  ['1,234.5', '1.2345', '1,234.5'],
  ['1.234,5', '1.2345', '1,234.5'],
  ['1.234.567', '1.234567', '1,234,567'],
  ['1,00,000', '1.00000', '100,000'],
  ['1 234,5', '1,234.5', '1,234.5'],
  ["1'234.50", '1,234.50', '1,234.50'],
  ['1\u202f234,5', '1,234.5', '1,234.5'],
  // Arabic, Persian, Hindi, Burmese, Thai, and the wide signs of Chinese and Japanese.
  ['١٢٣٤٫٥', '1,234.5', '1,234.5'],
  ['١٬٢٣٤٫٥', '1,234.5', '1,234.5'],
  ['٢،٥', '2.5', '2.5'],
  ['۲٫۵', '2.5', '2.5'],
  ['۲/۵', '2.5', '2.5'],
  ['१,००,०००.५', '1.000005', '100,000.5'],
  ['၂.၅', '2.5', '2.5'],
  ['๒.๕', '2.5', '2.5'],
  ['２．５', '2.5', '2.5'],
  // Words and signs around the amount.
  ['2,5 sKova', '2.5', '2.5'],
  ['-2,5.', '2.5', '2.5'],
  ['abc', '', ''],
])('%s typed gives %s, and pasted %s', (text, typed, pasted) => {
  render(<Field />);
  expectEntered(text, typed, pasted);
});

test('a pasted price loses the point of "Rs."', () => {
  render(<Field />);
  change('Rs. 2,500');
  expectShown('2,500');
});

test.each([
  // Where only whole amounts are taken, no sign that is typed ends them. A pasted fraction is left out.
  ['1000', '1,000', '1,000'],
  ['1,000', '1,000', '1,000'],
  ['1.000', '1,000', '1,000'],
  ['1 000', '1,000', '1,000'],
  ['1.234.567', '1,234,567', '1,234,567'],
  ['100,50', '10,050', '100'],
  ['1,000.50', '100,050', '1,000'],
  ['1.000,500', '1,000,500', '1,000'],
  ['١٢', '12', '12'],
])('as a whole amount, %s typed gives %s, and pasted %s', (text, typed, pasted) => {
  render(<Field decimals={0} />);
  expectEntered(text, typed, pasted);
});

test.each([
  // What the field shows, what the phone sends then, one change after the other, and what comes out.
  ['a digit behind the commas', '1234', ['1,2345'], '12,345'],
  ['digits faster than the field is rewritten', '1234', ['1,2345', '1,23456'], '123,456'],
  ['several digits at once', '1234', ['1,234567'], '1,234,567'],
  ['a digit in front', '1234', ['51,234'], '51,234'],
  ['a digit removed at the end', '12345', ['12,34'], '1,234'],
  ['digits removed faster than that', '12345', ['12,34', '12,3', '12,'], '12'],
  ['a digit removed in the middle', '1234', ['1,34'], '134'],
  ['a digit removed before the point', '1234.5', ['1,24.5'], '124.5'],
  ['the comma of the field removed', '1234', ['1234'], '1,234'],
  ['the decimal point removed', '1234.5', ['1,2345'], '12,345'],
  ['a decimal comma in the middle', '1234', ['1,2,34'], '12.34'],
  ['a decimal comma where one of the field has just gone', '1500', ['1,50', '1,50'], '1.50'],
  ['a second point', '12.5', ['1.2.5'], '12.5'],
  ['an amount over another one', '1234.5', ['2,5'], '2.5'],
  ['the same digits with a comma', '2500', ['2,75'], '2.75'],
  ['a longer amount over a short one', '2', ['2,500'], '2,500'],
  ['an amount behind another one', '1234', ['1,2342,5'], '12,342.5'],
])('%s', (_, start, texts, wanted) => {
  render(<Field start={start} />);
  for (const text of texts) change(text);
  expectShown(wanted);
});

test.each([
  // What the field shows, the change with the place of the caret after it, and where the caret belongs.
  ['a digit that brings a comma', '999', '91|99', '9,1|99'],
  ['a digit that takes a comma away', '1234', '1,|34', '1|34'],
  ['a comma removed', '1234', '1|234', '1|,234'],
  ['an Arabic digit', '1234', '1,2٩|34', '12,9|34'],
  ['a decimal comma', '1234', '1,2,|34', '12.|34'],
])('%s leaves the caret behind the same digit', (_, start, change, wanted) => {
  render(<Field start={start} />);
  const field = screen.getByTestId('field');
  const end = change.indexOf('|');
  const text = change.replace('|', '');
  fireEvent(field, 'change', { nativeEvent: { text, selection: { start: end, end } } });
  fireEvent.changeText(field, text);
  const { value, selection } = screen.getByTestId('field').props;
  expect(`${value.slice(0, selection.end)}|${value.slice(selection.end)}`).toBe(wanted);
  // From then on the caret is the user's again.
  fireEvent(field, 'selectionChange');
  expect(screen.getByTestId('field').props.selection).toBeUndefined();
});

test('a balance caps the amount, however fast the next keys come', () => {
  render(<Field start="1234" max={10_000} />);
  for (const text of ['1,2345', '1,23456', '1,234567']) change(text);
  expectShown('10,000');
  change('10,00');
  expectShown('1,000');
});
