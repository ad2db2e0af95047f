import { i18n } from '@/locales/i18n';
import type { useTranslation } from '@/locales/useTranslation';
import { minExchangeAmount } from '@/rules/exchangeAmounts';
import type { Pair } from '@/rules/exchangePairs';

type Translate = ReturnType<typeof useTranslation>['t'];

/** Users are told to exchange zibu by the hundred, although the services take fewer. */
const ADVISED_ZIBU = 100;

/**
 * French has no text for 10, Korean and Hindi have no other. The one that they have says the same, and so
 * nobody is told in English.
 */
function moreThan(t: Translate, amount: number): string {
  const { language } = i18n;
  if (language === 'ko' || language === 'hi')
    return t('exchangingKOVA_more_than_10').replace('10', String(amount));
  if (amount === 10 && language !== 'fr') return t('exchangingKOVA_more_than_10');
  return t('exchangingKOVA_more_than', { amount });
}

/** What to tell a user who wants to exchange less than the services accept. */
export function belowMinimum(t: Translate, pair: Pair, amount: number): string | undefined {
  if (amount >= minExchangeAmount(pair)) return undefined;
  if (pair.from === 'zibu') return moreThan(t, ADVISED_ZIBU);
  return pair.to === 'zibu' ? moreThan(t, 10) : t('exCondition');
}
