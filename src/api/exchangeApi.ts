import type { Pair } from '@/rules/exchangePairs';
import { ask } from './ask';
import type { HistoryRow } from './contract/records';
import type { Done } from './contract/route';
import type { SessionFields } from './contract/session';
import { kindRoutes } from './contract/walletRoutes';
import { atKind } from './kindRequest';

interface ExchangeRequest extends SessionFields {
  amount: number;
  /** The time of the newest row on the phone for one of the two kinds. Not for pairs with cKova. */
  lastSync?: string | null;
}

/** Each exchange has sKova or gKova on one side. The request goes to the address of the other kind. */
function exchangeOf({ from, to }: Pair) {
  if (from === 'sKova') return atKind(kindRoutes.fromSKova, to);
  if (from === 'gKova') return atKind(kindRoutes.fromGKova, to);
  if (to === 'gKova') return atKind(kindRoutes.toGKova, from);
  return atKind(kindRoutes.toSKova, from);
}

export const exchangeApi = {
  exchange: (pair: Pair, request: ExchangeRequest, idempotencyKey: string): Promise<Done> =>
    ask(...exchangeOf(pair), request, idempotencyKey),

  /**
   * Costs the user a fee, once for all requests with the same idempotency key. Not for sKova, cKova and
   * Dorvik, which ask for a password.
   */
  fullHistory: async (
    session: SessionFields,
    kind: string,
    otpKey: string,
    key: string,
  ): Promise<HistoryRow[]> =>
    (await ask(...atKind(kindRoutes.fullHistoryAlt, kind), { ...session, otpKey }, key)).data.rows,
};
