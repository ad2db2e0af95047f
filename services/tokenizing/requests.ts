/*
 * Exchanges a user's coins for tokens in two steps. `tokenize` checks the request, moves the coins
 * to the house and appends a WAITING row; a job later marks that row SENT and gives it a
 * transaction id. The rows also serve as the record of what was used up today, from which
 * `figuresOf` works out the remaining limit.
 */
import { randomBytes } from 'node:crypto';
import type { AssetKind } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import type {
  TokenizeFigures,
  TokenizingCoin,
  TokenizingHistoryRow,
} from '@/api/contract/tokenizingRoutes';
import { startOfDay } from '@/rules/dates';
import { exactSum } from '@/rules/exactSum';
import { checkTokenizeAmount, divideAmount, TOKENIZING_BOUNDS } from '@/rules/tokenizing';
import { checkPassword, signedIn } from '../accounts/authentication';
import { JOB_DURATION_MS, type Job } from '../server/job';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { ServiceState, TokenRequests } from '../state';
import { balanceOf } from '../wallet/balances';
import { HOUSE, type Movement, move } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';
import { isOpen } from './addresses';

/** The kind of asset from which each coin is taken. */
const KINDS: Record<TokenizingCoin, AssetKind> = { KOVA: 'cKova', DORVIK: 'Dorvik' };

/**
 * Rows come oldest first, as `tokenize` appends them. For a user without requests the empty list
 * is not stored.
 */
export const requestsOf = (
  requests: TokenRequests,
  userId: string,
  coin: TokenizingCoin,
): readonly TokenizingHistoryRow[] => requests[userId]?.[coin] ?? [];

export function figuresOf(
  { state, now }: Pick<Call, 'state' | 'now'>,
  userId: string,
  coin: TokenizingCoin,
): TokenizeFigures {
  const own = requestsOf(state.tokenRequests, userId, coin);
  // Rows count by their date, whatever their status, so a request uses up the limit as soon as it
  // is made.
  const today = own.filter(({ rowDate }) => rowDate >= startOfDay(now));
  const { limit, ...bounds } = TOKENIZING_BOUNDS[coin];
  // The limit shrinks by what was requested today: with 1000 a day and one request of 900, 100 is
  // left. A coin without a limit gets no `limit` field at all.
  return {
    ...bounds,
    ...(limit !== undefined && { limit: exactSum(limit, ...today.map(({ amount }) => -amount)) }),
  };
}

/**
 * Whatever is refused here is refused by throwing before the first movement, so wallets and rows
 * stay as they were. Keep new checks above the first `move`.
 */
export function tokenize(
  call: Call<SessionFields & { password: string; amount: number }>,
  coin: TokenizingCoin,
): void {
  const { state, body, now } = call;
  const { wallets, addresses, tokenRequests } = state;
  const { userId } = signedIn(call).user;
  checkPassword(call, userId, body.password);
  const kind = KINDS[coin];
  const own = addresses[userId];
  if (!own || !isOpen(own)) throw new Refusal(409, 'Tokenizing is not open for you yet.');

  const { amount } = body;
  // For 300 KOVA the fee is 9 and 291 is received. The two are booked as separate movements that
  // together take the full 300 from the user.
  const { fee, received } = divideAmount(coin, amount);
  const given: Movement = {
    type: 'exchange',
    kind,
    amount: toMillionths(received),
    from: userId,
    to: HOUSE,
    memo: 'Tokenizing',
    at: now,
  };
  const { balance } = balanceOf(wallets, userId, kind);
  // The new row is not stored yet, so the figures hold what is left before this request, and the
  // amount isn't counted twice.
  const fault = checkTokenizeAmount(coin, amount, balance, figuresOf(call, userId, coin));
  if (fault) throw new Refusal(400, fault);
  move(wallets, given);
  // The copy keeps sender, receiver, kind and time of the first movement; type, amount and memo
  // differ.
  move(wallets, { ...given, type: 'fee', amount: toMillionths(fee), memo: 'Fee: Tokenizing' });
  tokenRequests[userId] ??= {};
  tokenRequests[userId][coin] ??= [];
  tokenRequests[userId][coin].push({
    rowDate: now,
    address: own.address,
    amount,
    feeAmount: fee,
    closingAmount: received,
    status: 'WAITING',
    txId: '',
  });
}

/**
 * Changes the stored row itself. The id is 0x followed by 64 hex digits, from 32 random bytes.
 */
const sendTokens = (row: TokenizingHistoryRow) =>
  Object.assign(row, { status: 'SENT', txId: `0x${randomBytes(32).toString('hex')}` });

/**
 * The array is new, but its rows are the stored ones, so a change to a row reaches the state.
 */
const allRequestsOf = (requests: TokenRequests, userId: string): TokenizingHistoryRow[] =>
  Object.values(requests[userId] ?? {}).flat();

export const tokenizingJobs = ({ tokenRequests }: { tokenRequests: TokenRequests }): Job[] =>
  Object.keys(tokenRequests).flatMap((userId) =>
    allRequestsOf(tokenRequests, userId).flatMap(({ status, rowDate }, at) => {
      // Sent rows yield no job, but still count for `at`. With one SENT row before a WAITING one,
      // the single job gets position 1, which is where `run` finds its row in the full list.
      if (status !== 'WAITING') return [];
      const run = (state: ServiceState) => {
        const row = allRequestsOf(state.tokenRequests, userId)[at];
        if (row) sendTokens(row);
      };
      return [{ name: `tokens ${at} of ${userId}`, due: rowDate + JOB_DURATION_MS, run }];
    }),
  );
