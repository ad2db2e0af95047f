import type { AssetKind } from '@/api/contract/records';
import { dorvikRoutes, SETTLEMENT_PEER, type SettlementDay } from '@/api/contract/walletRoutes';
import { SETTLEMENT_ROW } from '@/config/textConstants';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { on } from '../server/service';
import type { Settlements, Wallets } from '../state';
import { fee } from './fees';
import { move } from './ledger';
import { fromMillionths, toMillionths } from './millionths';

/** Pays a land owner for some days, and takes the fee. */
export function settle(
  state: { wallets: Wallets; settlements: Settlements },
  owner: string,
  kind: AssetKind,
  days: readonly SettlementDay[],
  at: number,
): void {
  const due = days.reduce((sum, { amount }) => sum + toMillionths(amount), 0);
  const paid = move(state.wallets, {
    type: SETTLEMENT_ROW,
    kind,
    amount: due,
    from: SETTLEMENT_PEER,
    to: owner,
    memo: `${days.length} days`,
    at,
  });
  const cost = move(state.wallets, fee(kind, owner, 'Settlement', at));
  state.settlements[paid.hash] = {
    owner,
    amount: fromMillionths(due),
    created: paid.created,
    rewardAmount: fromMillionths(due),
    rewardHash: paid.hash,
    feeAmount: fromMillionths(cost.amount),
    feeHash: cost.hash,
    days: [...days],
  };
}

export const settlement = on(dorvikRoutes.settlement, (call) => {
  const { user } = signedIn(call);
  const { settlements } = call.state;
  const found = Object.hasOwn(settlements, call.body.hash)
    ? settlements[call.body.hash]
    : undefined;
  if (found?.owner !== user.userId) throw new Refusal(404, 'There is no such settlement.');
  const { owner: _, ...data } = found;
  return { success: true, data };
});
