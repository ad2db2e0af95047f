import { mainRoutes } from '@/api/contract/accountRoutes';
import type { SessionFields } from '@/api/contract/session';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { computeKovaCoin } from '@/rules/accrual';
import { signedIn } from '../accounts/authentication';
import { type Call, on, type Service } from '../server/service';
import { adRewards } from './adRewards';
import { earningsOf } from './earnings';

const earningsIn = (call: Call<SessionFields>) =>
  earningsOf(call.state.accounts, signedIn(call).user.userId, call.now);

const coinData = on(mainRoutes.coinData, (call) => ({ success: true, data: earningsIn(call) }));

const invitedList = on(mainRoutes.invitedList, (call) => {
  const { me, witness } = earningsIn(call);
  return { success: true, me, data: witness };
});

const earnedCoin = on(mainRoutes.earnedCoin, (call) => ({
  success: true,
  data: { kova: computeKovaCoin(earningsIn(call), call.now) },
}));

export const referralService: Service = {
  at: SERVICE_PATHS.main,
  operations: [coinData, invitedList, earnedCoin, ...adRewards],
};
