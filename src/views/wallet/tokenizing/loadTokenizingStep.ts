import { balanceFetchers } from '@/api/balanceApi';
import type { SessionFields } from '@/api/contract/session';
import type { TokenizingCoin, TokenizingStatusData } from '@/api/contract/tokenizingRoutes';
import { tokenizingApi } from '@/api/tokenizingApi';
import { PAID_WITH } from './coins';

/** Tokenizing is open for the user. */
export type AmountStep = Extract<TokenizingStatusData, { status: 'TOKENIZING' }> & {
  balances: Record<TokenizingCoin, number>;
};

/** How far the user has come, with all that the form shows for it. */
export type TokenizingStep = Exclude<TokenizingStatusData, { status: 'TOKENIZING' }> | AmountStep;

export async function loadTokenizingStep(session: SessionFields): Promise<TokenizingStep> {
  const data = await tokenizingApi.fetchTokenizingStatus(session);
  if (data.status !== 'TOKENIZING') return data;
  const [KOVA, DORVIK] = await Promise.all([
    balanceFetchers[PAID_WITH.KOVA](session),
    balanceFetchers[PAID_WITH.DORVIK](session),
  ]);
  return { ...data, balances: { KOVA, DORVIK } };
}
