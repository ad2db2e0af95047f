import { dorvikRoutes } from '@/api/contract/walletRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { findAccount } from '../accounts/accounts';
import { signedIn } from '../accounts/authentication';
import { cancelOrder } from '../server/orders';
import { on, type Service } from '../server/service';
import { balanceOf } from './balances';
import { asPaidHistories, fullHistory, rowsSince, rowsWith } from './histories';
import { settlement } from './settlements';
import { transfer } from './transfers';

const balance = on(dorvikRoutes.balance, (call) => ({
  success: true,
  data: balanceOf(call.state.wallets, signedIn(call).user.userId, 'Dorvik'),
}));

const findReceiver = on(dorvikRoutes.findReceiver, ({ body, state }) => ({
  success: findAccount(state.accounts, body.receiverId) !== undefined,
}));

const send = on(dorvikRoutes.transfer, (call) => {
  const made = transfer(call, 'Dorvik');
  const rows = rowsWith(call.state.wallets, made, 'Dorvik', call.body.timestamp);
  return { success: true, data: { rows } };
});

const history = on(dorvikRoutes.history, (call) => {
  const { user } = signedIn(call);
  const rows = rowsSince(call.state.wallets, user.userId, 'Dorvik', call.body.timestamp);
  return { success: true, data: { rows } };
});

const wholeHistory = [dorvikRoutes.fullHistory, dorvikRoutes.fullHistoryAlt].map((route) =>
  on(route, (call) => ({
    success: true,
    data: { rows: fullHistory(call, signedIn(call).user.userId, 'Dorvik') },
  })),
);

export const dorvikService: Service = {
  at: SERVICE_PATHS.wallet,
  operations: [
    ...[balance, findReceiver, send, history, settlement, cancelOrder],
    ...asPaidHistories(wholeHistory),
  ],
};
