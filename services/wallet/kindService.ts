import { ASSET_KINDS, type AssetKind } from '@/api/contract/records';
import type { AnswerOf, BodyOf, Fields, Route } from '@/api/contract/route';
import { cKovaRoutes, kindRoutes } from '@/api/contract/walletRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { findAccount } from '../accounts/accounts';
import { checkOneTimeValue, checkPassword, signedIn } from '../accounts/authentication';
import { type Call, type Operation, on, type Service } from '../server/service';
import { balanceOf } from './balances';
import { exchange } from './exchanges';
import { asPaidHistories, fullHistory, rowsSince } from './histories';
import { transfer } from './transfers';

/** Makes an operation for each kind in the table, at the kind's own address. */
const forKinds = <F extends Fields, Answer>(
  table: Partial<Record<AssetKind, Route<F, Answer>>>,
  answer: (call: Call<BodyOf<Route<F, Answer>>>, kind: AssetKind) => AnswerOf<Route<F, Answer>>,
): Operation[] =>
  ASSET_KINDS.flatMap((kind) => {
    const route = table[kind];
    if (!route) return [];
    return { ...on(route, (call) => answer(call, kind)), folder: `/${kind}` };
  });

const balance = forKinds(kindRoutes.balance, (call, kind) => ({
  success: true,
  data: balanceOf(call.state.wallets, signedIn(call).user.userId, kind),
}));

const { sKova: _, ...historyRoutes } = kindRoutes.history;
const history = forKinds(historyRoutes, (call, kind) => {
  const { user } = signedIn(call);
  const rows = rowsSince(call.state.wallets, user.userId, kind, call.body.timestamp);
  return { success: true, data: { rows } };
});

const wholeHistory = [kindRoutes.fullHistory, kindRoutes.fullHistoryAlt].flatMap((table) =>
  forKinds(table, (call, kind) => {
    const { user } = signedIn(call);
    checkOneTimeValue(call, call.body.userId, call.body.otpKey);
    return { success: true, data: { rows: fullHistory(call, user.userId, kind) } };
  }),
);

const exchanges = [
  ...forKinds(kindRoutes.fromSKova, (call, to) => exchange(call, { from: 'sKova', to })),
  ...forKinds(kindRoutes.toSKova, (call, from) => exchange(call, { from, to: 'sKova' })),
  ...forKinds(kindRoutes.fromGKova, (call, to) => exchange(call, { from: 'gKova', to })),
  ...forKinds(kindRoutes.toGKova, (call, from) => exchange(call, { from, to: 'gKova' })),
];

const wholeCKovaHistory = [cKovaRoutes.fullHistory, cKovaRoutes.fullHistoryAlt].flatMap((cKova) =>
  forKinds({ cKova }, (call, kind) => {
    const { user } = signedIn(call);
    checkPassword(call, user.userId, call.body.password);
    return { success: true, data: { rows: fullHistory(call, user.userId, kind) } };
  }),
);

const findReceiver = forKinds({ cKova: cKovaRoutes.findReceiver }, ({ body, state }) => ({
  success: findAccount(state.accounts, body.receiverId) !== undefined,
}));

const transfers = forKinds({ cKova: cKovaRoutes.transfer }, (call, kind) => {
  const { senderId, senderToken, receiverId, ...payment } = call.body;
  const body = { ...payment, sender: senderId, token: senderToken, receiver: receiverId };
  transfer({ ...call, body }, kind);
  return { success: true };
});

export const kindService: Service = {
  at: SERVICE_PATHS.kinds,
  operations: [
    ...balance,
    ...history,
    ...findReceiver,
    ...exchanges,
    ...transfers,
    ...asPaidHistories([...wholeHistory, ...wholeCKovaHistory]),
  ],
};
