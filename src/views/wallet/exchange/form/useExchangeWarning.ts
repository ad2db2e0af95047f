import { useTranslation } from '@/locales/useTranslation';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { SHOWN_ONLY } from './exchangeOptions';

/** What the user has to know before exchanging this pair. */
export function useExchangeWarning({ from, to }: Pair<ExchangeKind>): string | undefined {
  const { t } = useTranslation();
  if (from === SHOWN_ONLY) return t(`assets.${SHOWN_ONLY}`);
  return from === 'sKova' && to === 'cKova' ? t('exchange.noWayBack') : undefined;
}
