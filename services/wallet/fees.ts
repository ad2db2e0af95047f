import type { AssetKind } from '@/api/contract/records';
import { FEES } from '@/config/generalConstants';
import { HOUSE, type Movement } from './ledger';
import { toMillionths } from './millionths';

/** The fee for a transfer or a whole history. Users see `memo` in their history. */
export const fee = (kind: AssetKind, from: string, memo: string, at: number): Movement => ({
  type: 'fee',
  kind,
  amount: toMillionths(FEES),
  from,
  to: HOUSE,
  memo,
  at,
});
