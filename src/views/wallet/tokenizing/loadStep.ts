import { balanceFetchers } from '@/api/balanceApi';
import type { SessionFields } from '@/api/contract/session';
import type { TokenizingCoin, TokenizingStatusData } from '@/api/contract/tokenizingRoutes';
import { tokenizingApi } from '@/api/tokenizingApi';

/** Tokenizing is open for the user. */
export type TokenizeStep = Extract<TokenizingStatusData, { status: 'TOKENIZING' }> & {
  balances: Record<TokenizingCoin, number>;
};

/** How far the user has come, with all that the form shows for it. */
export type Step = Exclude<TokenizingStatusData, { status: 'TOKENIZING' }> | TokenizeStep;

export async function loadStep(session: SessionFields): Promise<Step> {
  const data = await tokenizingApi.fetchTokenizingStatus(session);
  if (data.status !== 'TOKENIZING') return data;
  const [KOVA, DORVIK] = await Promise.all([
    balanceFetchers.cKova(session),
    balanceFetchers.Dorvik(session),
  ]);
  return { ...data, balances: { KOVA, DORVIK } };
}
