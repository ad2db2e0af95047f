import { MAIN_API_URL, WALLET_API_URL } from '@/config/appConfig';
import { ask } from './ask';
import { lbKovaHistoryRoute } from './contract/landRoutes';
import type { HistoryRow } from './contract/records';
import type { SessionFields } from './contract/session';
import { dorvikRoutes, kindRoutes } from './contract/walletRoutes';
import { atKind } from './kindRequest';

/** The user's transfers of one kind of coin since this time, in ms. The newest comes first. */
export async function fetchHistory(
  kind: string,
  session: SessionFields,
  timestamp: number,
): Promise<HistoryRow[]> {
  const body = { ...session, timestamp };
  if (kind === 'Dorvik') return (await ask(WALLET_API_URL, dorvikRoutes.history, body)).data.rows;
  const { data } = await ask(...atKind(kindRoutes.history, kind), body);
  return Array.isArray(data) ? data : data.rows;
}

/** The same for lbKova, which is no kind of the wallet. */
export const fetchLbKovaHistory = async (
  session: SessionFields,
  timestamp: number,
): Promise<HistoryRow[]> =>
  (await ask(MAIN_API_URL, lbKovaHistoryRoute, { ...session, timestamp })).data.rows;
