import type { TokenizeFigures, TokenizingCoin } from '@/api/contract/tokenizingRoutes';
import { exactSum } from './exactSum';
import { tokenizingFee } from './fees';

/** `limit` is for one UTC day. */
export const TOKENIZING_BOUNDS: Record<TokenizingCoin, TokenizeFigures> = {
  KOVA: { least: 100, unit: 100, limit: 1000 },
  DORVIK: { least: 100, unit: 100 },
};

/** How an amount is divided. */
export function divideAmount(coin: TokenizingCoin, amount: number) {
  const fee = tokenizingFee(coin, amount);
  return { fee, received: exactSum(amount, -fee) };
}

/** What can be tokenized at most: `max` is the last whole multiple of the unit. */
export function tokenizableAmount(
  balance: number,
  { least, unit, limit = Number.POSITIVE_INFINITY }: TokenizeFigures,
) {
  const available = Math.min(balance, limit);
  const max = available < least ? 0 : Math.floor(available / unit) * unit;
  return { min: Math.min(least, max), max };
}

/** Says why the amount can't be tokenized. Undefined if it can. */
export function checkTokenizeAmount(
  coin: TokenizingCoin,
  amount: number,
  balance: number,
  figures: TokenizeFigures,
): string | undefined {
  const { least, unit, limit } = figures;
  const { max } = tokenizableAmount(balance, figures);
  if (limit !== undefined && limit < least) return `You have reached today's limit for ${coin}.`;
  if (max === 0) return `You need at least ${least} ${coin} to tokenize.`;
  if (!(amount >= least)) return `The least amount of ${coin} is ${least}.`;
  if (amount % unit !== 0) return `The amount must be a multiple of ${unit}.`;
  if (amount > max) return `You can tokenize up to ${max} ${coin} now.`;
  return undefined;
}
