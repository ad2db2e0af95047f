import { mainRoutes } from '@/api/contract/accountRoutes';
import type { CoinData } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { coinThrough, computeKovaCoin } from '@/rules/accrual';
import { signedIn } from '../accounts/access';
import { type Call, on, type Service } from '../server/service';

/** Since when the user earns coin, and what each of the users they invited has earned for them. */
function earningsOf(call: Call<SessionFields>): CoinData {
  const { user } = signedIn(call);
  const witness = Object.values(call.books.accounts)
    .filter((account) => account.witness === user.userId)
    .map(({ user: invited, earnsUntil }) => {
      const span = { start: invited.created, end: earnsUntil };
      return {
        ...span,
        userId: invited.userId,
        amount: coinThrough(span, call.now),
        verified: invited.verified ?? false,
        stopped: earnsUntil !== undefined && earnsUntil <= call.now,
      };
    });
  return { me: { start: user.created }, witness };
}

const coinData = on(mainRoutes.coinData, (call) => ({ success: true, data: earningsOf(call) }));

const invitedList = on(mainRoutes.invitedList, (call) => {
  const { me, witness } = earningsOf(call);
  return { success: true, me, data: witness };
});

const earnedCoin = on(mainRoutes.earnedCoin, (call) => ({
  success: true,
  data: { kova: computeKovaCoin(earningsOf(call), call.now) },
}));

export const referralService: Service = {
  at: SERVICE_PATHS.main,
  operations: [coinData, invitedList, earnedCoin],
};
