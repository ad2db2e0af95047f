import type { Done } from '@/api/contract/route';
import type { SessionFields } from '@/api/contract/session';
import { exchangedAmount, minExchangeAmount } from '@/rules/exchangeAmounts';
import { exchangePairs, type Pair } from '@/rules/exchangePairs';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import { HOUSE, type Movement, move } from './ledger';
import { toMillionths } from './millionths';

export function exchange(call: Call<SessionFields & { amount: number }>, pair: Pair): Done {
  const { user } = signedIn(call);
  const { wallets } = call.state;
  const { amount } = call.body;
  const isOffered = exchangePairs(user.isNonKycUser).some(
    ({ from, to }) => from === pair.from && to === pair.to,
  );
  if (!isOffered) throw new Refusal(403, `You can't exchange ${pair.from} for ${pair.to}.`);
  const min = minExchangeAmount(pair);
  if (amount < min) throw new Refusal(400, `The least amount to exchange is ${min}.`);

  const given: Movement = {
    type: 'exchange',
    kind: pair.from,
    amount: toMillionths(amount),
    from: user.userId,
    to: HOUSE,
    memo: `To ${pair.to}`,
    at: call.now,
  };
  move(wallets, given);
  move(wallets, {
    ...given,
    kind: pair.to,
    amount: toMillionths(exchangedAmount(pair, amount, user.nationality)),
    from: HOUSE,
    to: user.userId,
    memo: `From ${pair.from}`,
  });
  return { success: true };
}
