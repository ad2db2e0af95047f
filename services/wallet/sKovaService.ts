import { sKovaRoutes } from '@/api/contract/walletRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { checkPassword, signedIn } from '../accounts/authentication';
import { on, type Service } from '../server/service';
import { balanceOf } from './balances';
import { asPaidHistories, fullHistory, rowsSince, rowsWith } from './histories';
import { sentThisYear, transfer } from './transfers';

const balance = on(sKovaRoutes.balance, (call) => {
  const { user } = signedIn(call);
  const { balance: sKovaBalance } = balanceOf(call.state.wallets, user.userId, 'sKova');
  return { success: true, data: { sKovaBalance } };
});

const send = on(sKovaRoutes.transfer, (call) => {
  const { wallets } = call.state;
  const made = transfer(call, 'sKova');
  return {
    success: true,
    data: rowsWith(wallets, made, 'sKova', call.body.timestamp),
    yearTotal: sentThisYear(wallets, made.from, 'sKova', call.now),
  };
});

const history = on(sKovaRoutes.history, (call) => {
  const { user } = signedIn(call);
  const data = rowsSince(call.state.wallets, user.userId, 'sKova', call.body.timestamp);
  return { success: true, data };
});

const wholeHistory = [sKovaRoutes.fullHistory, sKovaRoutes.fullHistoryAlt].map((route) =>
  on(route, (call) => {
    const { user } = signedIn(call);
    checkPassword(call, user.userId, call.body.password);
    return { success: true, data: fullHistory(call, user.userId, 'sKova') };
  }),
);

export const sKovaService: Service = {
  at: `${SERVICE_PATHS.kinds}/sKova`,
  operations: [balance, send, history, ...asPaidHistories(wholeHistory)],
};
