import type { useTranslation } from '@/locales/useTranslation';
import { minExchangeAmount } from '@/rules/exchangeAmounts';
import type { Pair } from '@/rules/exchangePairs';

type Translate = ReturnType<typeof useTranslation>['t'];

/** Users are told to exchange zibu by the hundred, although the services take fewer. */
const ADVISED_ZIBU = 100;

/** What to tell a user who wants to exchange less than the services accept. */
export function belowMinimum(t: Translate, pair: Pair, amount: number): string | undefined {
  if (amount >= minExchangeAmount(pair)) return undefined;
  if (pair.from === 'zibu') return t('exchangingKOVA_more_than', { amount: ADVISED_ZIBU });
  return t(pair.to === 'zibu' ? 'exchangingKOVA_more_than_10' : 'exCondition');
}
