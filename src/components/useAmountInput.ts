import { useRef, useState } from 'react';
import { formatDecimalInput } from '@/helpers/numbers';
import { type AmountEntry, amountOf, readAmount, shownEntry } from '@/helpers/typedAmount';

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
  /** The whole amount read from "2.", say. The field keeps that point: else a 5 behind it would make 25. */
  const [pointed, setPointed] = useState('');
  const end = decimals === 0 && pointed !== '' && pointed === amount ? '.' : '';
  const value = formatDecimalInput(amount, decimals, '.', separator) + end;
  return {
    value,
    onChangeText: (text: string) => {
      typed.current = readAmount(text, [shownEntry(value), typed.current]);
      const read = amountOf(typed.current, decimals);
      setPointed(typed.current.point < 0 ? '' : read);
      onChange(read);
    },
    onEndEditing: () => setPointed(''),
    keyboardType: decimals > 0 ? 'decimal-pad' : 'number-pad',
  } as const;
}
