/*
 * Connects the tokenizing routes with the address and request functions. Each operation first
 * finds the signed-in user, then works on that user's part of the state; refusals are thrown by
 * the functions it calls. `statusOf` decides how far the user has come, from no address to open
 * tokenizing.
 */
import {
  type TokenizingCoin,
  type TokenizingStatusData,
  tokenizingRoutes,
} from '@/api/contract/tokenizingRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { checkPassword, signedIn } from '../accounts/authentication';
import { type Call, on, type Service } from '../server/service';
import { isOpen, recordOf, register, reset } from './addresses';
import { figuresOf, requestsOf, tokenize } from './requests';

/**
 * Each coin has its own route for requests and for history, so the coin comes from the route and
 * not from the body.
 */
const COINS = ['KOVA', 'DORVIK'] as const satisfies TokenizingCoin[];

function statusOf(call: Pick<Call, 'state' | 'now'>, userId: string): TokenizingStatusData {
  const own = call.state.addresses[userId];
  if (!own) return { status: 'START' };
  const wallet = recordOf(own);
  // This covers every stage before open, even the one in which the wallet's own state is already
  // REGISTERED. The figures are added once tokenizing is open.
  if (!isOpen(own)) return { status: 'REGISTED', wallet };
  const figures = {
    KOVA: figuresOf(call, userId, 'KOVA'),
    DORVIK: figuresOf(call, userId, 'DORVIK'),
  };
  return { status: 'TOKENIZING', wallet, figures };
}

const status = on(tokenizingRoutes.status, (call) => {
  const { userId } = signedIn(call).user;
  return { success: true, data: statusOf(call, userId) };
});

const registration = on(tokenizingRoutes.register, (call) => {
  const { userId } = signedIn(call).user;
  checkPassword(call, userId, call.body.password);
  // A repeated registration gets the stored record back, with its first code and date.
  const own = register(call.state.addresses, userId, call.body.address, call.now);
  return { success: true, data: recordOf(own) };
});

const resetting = on(tokenizingRoutes.reset, (call) => {
  // Throws once the address is registered, so success means that the user has no address any more.
  reset(call.state.addresses, signedIn(call).user.userId);
  return { success: true };
});

const requests = COINS.map((coin) =>
  on(tokenizingRoutes.tokenize[coin], (call) => {
    tokenize(call, coin);
    return { success: true };
  }),
);

const histories = COINS.map((coin) =>
  on(tokenizingRoutes.history[coin], (call) => {
    const { skip, limit } = call.body;
    const own = requestsOf(call.state.tokenRequests, signedIn(call).user.userId, coin);
    // `toReversed` copies, so the stored rows keep their order. With five rows, a `skip` of 2 and
    // a `limit` of 2 give the third and then the second oldest; a `skip` past the end gives no
    // rows.
    return { success: true, data: { rows: own.toReversed().slice(skip, skip + limit) } };
  }),
);

export const tokenizingService: Service = {
  at: SERVICE_PATHS.tokenizing,
  operations: [status, registration, resetting, ...histories, ...requests],
};
