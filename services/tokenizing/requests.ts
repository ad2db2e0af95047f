import { randomBytes } from 'node:crypto';
import type { AssetKind } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import {
  TOKENIZING_MEMO,
  type TokenizeFigures,
  type TokenizingCoin,
  type TokenizingHistoryRow,
} from '@/api/contract/tokenizingRoutes';
import { DAY_MS } from '@/rules/dates';
import { exactSum } from '@/rules/exactSum';
import { checkTokenizeAmount, divideAmount, TOKENIZING_BOUNDS } from '@/rules/tokenizing';
import { checkPassword, signedIn } from '../accounts/access';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { Work } from '../server/work';
import { balanceOf } from '../wallet/balances';
import { HOUSE, type Movement, move } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';
import { madeBefore, noteHearing } from '../wallet/repeats';
import { isOpen } from './addresses';

/** The kind of asset from which each coin is taken. */
const KINDS: Record<TokenizingCoin, AssetKind> = { KOVA: 'cKova', DORVIK: 'Dorvik' };

/** What each user has tokenized, the oldest first. */
export type TokenRequests = Record<string, Partial<Record<TokenizingCoin, TokenizingHistoryRow[]>>>;

export const requestsOf = (
  requests: TokenRequests,
  userId: string,
  coin: TokenizingCoin,
): readonly TokenizingHistoryRow[] => requests[userId]?.[coin] ?? [];

export function figuresOf(
  { books, now }: Pick<Call, 'books' | 'now'>,
  userId: string,
  coin: TokenizingCoin,
): TokenizeFigures {
  const own = requestsOf(books.tokenRequests, userId, coin);
  const today = own.filter(({ rowDate }) => rowDate >= now - (now % DAY_MS));
  const { limit, ...bounds } = TOKENIZING_BOUNDS[coin];
  return {
    ...bounds,
    ...(limit !== undefined && { limit: exactSum(limit, ...today.map(({ amount }) => -amount)) }),
  };
}

/** Takes the amount from the balance. A request that comes twice is carried out once. */
export function tokenize(
  call: Call<SessionFields & { password: string; amount: number }>,
  coin: TokenizingCoin,
): void {
  const { books, body, now } = call;
  const { wallets, addresses, tokenRequests } = books;
  const { userId } = signedIn(call).user;
  checkPassword(call, userId, body.password);
  const own = addresses[userId];
  if (!own || !isOpen(own)) throw new Refusal(409, 'Tokenizing is not open for you yet.');

  const kind = KINDS[coin];
  const { amount } = body;
  const { fee, received } = divideAmount(coin, amount);
  const given: Movement = {
    type: 'exchange',
    kind,
    amount: toMillionths(received),
    from: userId,
    to: HOUSE,
    memo: TOKENIZING_MEMO,
    at: now,
  };
  const twin = madeBefore(wallets, given);
  if (twin) {
    noteHearing(call, twin, kind);
    return;
  }

  const { balance } = balanceOf(wallets, userId, kind);
  const fault = checkTokenizeAmount(coin, amount, balance, figuresOf(call, userId, coin));
  if (fault) throw new Refusal(400, fault);
  noteHearing(call, move(wallets, given), kind);
  move(wallets, { ...given, type: 'fee', amount: toMillionths(fee) });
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

const sendTokens = (row: TokenizingHistoryRow) =>
  Object.assign(row, { status: 'SENT', txId: `0x${randomBytes(32).toString('hex')}` });

export const tokenWork = ({ tokenRequests }: { tokenRequests: TokenRequests }): Work[] =>
  Object.values(tokenRequests)
    .flatMap((own) => Object.values(own).flat())
    .filter(({ status }) => status === 'WAITING')
    .map((row) => ({ since: row.rowDate, carryOut: () => sendTokens(row) }));
