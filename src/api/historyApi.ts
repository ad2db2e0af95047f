import { MAIN_API_URL } from '@/config/appConfig';
import { lbKovaHistoryRoute } from './contract/landRoutes';
import type { HistoryRow } from './contract/records';
import type { SessionFields } from './contract/session';
import { ask } from './http';
import { envelopeWithAppName } from './payloadCipher';

/** The user's transfers of lbKova since this time, in ms. The newest comes first. */
export async function fetchLbKovaHistory(
  session: SessionFields,
  timestamp: number,
): Promise<HistoryRow[]> {
  const body = await envelopeWithAppName({ ...session, timestamp });
  return (await ask(MAIN_API_URL, lbKovaHistoryRoute, body)).data.rows;
}
