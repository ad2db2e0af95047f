import { useRef, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { formatDecimalInput } from '@/helpers/numbers';
import { type AmountEntry, amountOf, caretIn, readAmount, shownEntry } from '@/helpers/typedAmount';
import { caretAfter } from '@/platform/caret';

interface AmountInput {
  /** Digits and a point, or empty. */
  amount: string;
  /** Gets the amount in the same form. The field then shows what became of it. */
  onChange: (amount: string) => void;
  /** Without decimals, what is typed behind a point is left out. */
  decimals?: number;
  separator?: string;
}

/** What a field for an amount gets, so that it shows exactly the amount that it has read. */
export function useAmountInput({ amount, onChange, decimals = 0, separator = ',' }: AmountInput) {
  const typed = useRef<AmountEntry>(shownEntry(''));
  const caret = useRef<number>(undefined);
  /** The whole amount read from "2.", say. The field keeps that point: else a 5 behind it would make 25. */
  const [pointed, setPointed] = useState('');
  /** A change in the middle of the text, until the caret moves on. */
  const [edit, setEdit] = useState<{ text: string; entry: AmountEntry; caret: number }>();

  const end = decimals === 0 && pointed !== '' && pointed === amount ? '.' : '';
  const value = formatDecimalInput(amount, decimals, '.', separator) + end;
  const place = edit && edit.text !== value && caretIn(value, edit.entry, edit.caret);
  return {
    value,
    selection: typeof place === 'number' ? { start: place, end: place } : undefined,
    onSelectionChange: () => setEdit(undefined),
    onChange: (event: TextInputChangeEvent) => {
      caret.current = caretAfter(event);
    },
    onChangeText: (text: string) => {
      const entry = readAmount(text, [shownEntry(value), typed.current]);
      const read = amountOf(entry, decimals);
      typed.current = entry;
      setPointed(entry.point < 0 ? '' : read);
      const at = caret.current ?? text.length;
      setEdit(at < text.length ? { text, entry, caret: at } : undefined);
      onChange(read);
    },
    onEndEditing: () => setPointed(''),
    keyboardType: decimals > 0 ? 'decimal-pad' : 'number-pad',
  } as const;
}
