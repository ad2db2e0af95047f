import type { AssetKind } from '@/api/contract/records';
import { keyReissueFee, settlementFee, transferFee, wholeHistoryFee } from '@/rules/fees';
import { HOUSE, type Movement } from './ledger';
import { toMillionths } from './millionths';

/** What each fee costs, by the memo that users see in their history. */
const FEE_BY_MEMO = {
  Transfer: transferFee,
  Settlement: settlementFee,
  'New keys': keyReissueFee,
  'Full history': wholeHistoryFee,
};

export const fee = (
  kind: AssetKind,
  from: string,
  memo: keyof typeof FEE_BY_MEMO,
  at: number,
): Movement => ({
  type: 'fee',
  kind,
  amount: toMillionths(FEE_BY_MEMO[memo]()),
  from,
  to: HOUSE,
  memo,
  at,
});
