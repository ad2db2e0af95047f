import type { SessionFields } from '@/api/contract/session';
import { exchangeApi } from '@/api/exchangeApi';
import { syncHistory } from '@/api/historySync';
import { placeOrder } from '@/api/orders';
import type { Exchange } from '@/api/orderTypes';
import { DECIMALS } from '@/config/generalConstants';
import { assetKindIndex, WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { logRejections } from '@/helpers/logFailure';
import { formatNumber } from '@/helpers/numbers';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import type { Pair } from '@/rules/exchangePairs';

type HistorySchemas = readonly (HistorySchema | undefined)[];

/** The services want to know how far one of the two histories is, unless the pair has cKova. */
async function lastSyncFor({ from, to }: Pair): Promise<{ lastSync?: string | null }> {
  if (from === 'cKova' || to === 'cKova') return {};
  const key = WALLET_SYNC_KEYS[assetKindIndex(from === 'sKova' ? to : from)];
  return { lastSync: key ? await keyValueStore.get(key) : null };
}

/** Rejects if nothing was sent, for example because there is no connection. */
export async function sendExchange(
  session: SessionFields,
  schemas: HistorySchemas,
  { from, to, amount }: Exchange,
): Promise<void> {
  await syncHistory(assetKindIndex(from), session.userId, session.token, schemas);
  const request = { ...session, amount, ...(await lastSyncFor({ from, to })) };
  const order = {
    kind: 'exchange',
    what: `${formatNumber(amount, DECIMALS)} ${from} → ${to}`,
    details: { from, to, amount },
  } as const;
  await placeOrder(order, (key) => exchangeApi.exchange({ from, to }, request, key));
}

/** After an exchange both histories have a new row. */
export const refreshHistories = (
  { userId, token }: SessionFields,
  schemas: HistorySchemas,
  { from, to }: Pair,
) =>
  logRejections(
    'refreshing the histories of an exchange',
    [from, to].map((kind) => syncHistory(assetKindIndex(kind), userId, token, schemas)),
  );
