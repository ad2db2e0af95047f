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
  /** Without them the field takes whole amounts, so a point that is typed counts for nothing. */
  decimals?: number;
  separator?: string;
}

/** What a field for an amount gets, so that it shows exactly the amount that it has read. */
export function useAmountInput({ amount, onChange, decimals = 0, separator = ',' }: AmountInput) {
  const typed = useRef<AmountEntry>(shownEntry(''));
  const caret = useRef<number>(undefined);
  /** A change in the middle of the text, until the caret moves on. */
  const [edit, setEdit] = useState<{ text: string; entry: AmountEntry; caret: number }>();

  const value = formatDecimalInput(amount, decimals, '.', separator);
  const place = edit && edit.text !== value && caretIn(value, edit.entry, edit.caret);
  return {
    value,
    selection: typeof place === 'number' ? { start: place, end: place } : undefined,
    onSelectionChange: () => setEdit(undefined),
    onChange: (event: TextInputChangeEvent) => {
      caret.current = caretAfter(event);
    },
    onChangeText: (text: string) => {
      const entry = readAmount(text, [shownEntry(value), typed.current], decimals);
      typed.current = entry;
      const at = caret.current ?? text.length;
      setEdit(at < text.length ? { text, entry, caret: at } : undefined);
      onChange(amountOf(entry, decimals));
    },
    keyboardType: decimals > 0 ? 'decimal-pad' : 'number-pad',
  } as const;
}
