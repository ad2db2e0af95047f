import type { AssetKind } from '@/api/contract/records';
import { keyReissueFee, settlementFee, transferFee, wholeHistoryFee } from '@/rules/fees';
import { HOUSE, type Movement } from './ledger';
import { toMillionths } from './millionths';

/** What each fee costs, by what it is for. Users see that in their history. */
const FEE_BY_CAUSE = {
  Transfer: transferFee,
  Settlement: settlementFee,
  'New keys': keyReissueFee,
  'Full history': wholeHistoryFee,
};

export const fee = (
  kind: AssetKind,
  from: string,
  cause: keyof typeof FEE_BY_CAUSE,
  at: number,
): Movement => ({
  type: 'fee',
  kind,
  amount: toMillionths(FEE_BY_CAUSE[cause]()),
  from,
  to: HOUSE,
  memo: `Fee: ${cause}`,
  at,
});
