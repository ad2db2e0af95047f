import type { SessionFields } from '@/api/contract/session';
import { exchangeApi } from '@/api/exchangeApi';
import { syncHistory } from '@/api/historySync';
import type { Keyed } from '@/api/idempotencyKey';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { assetKindIndex, WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { logRejections, type PaymentAdapter, payOnce } from '@/views/wallet/payment/payOnce';

export interface ExchangeOrder extends Pair<ExchangeKind> {
  amount: number;
}

type ExchangeAdapter = PaymentAdapter<ExchangeOrder>;

export const exchangeAdapter = (
  session: SessionFields,
  schemas: readonly (HistorySchema | undefined)[],
): ExchangeAdapter => ({
  session,
  schemas,
  pendingKey: STORAGE_KEYS.OPEN_EXCHANGE,
  paidWith: ({ from }) => assetKindIndex(from),
});

/** The services want to know how far one of the two histories is, unless the pair has cKova. */
async function lastSyncFor({ from, to }: Pair): Promise<{ lastSync?: string | null }> {
  if (from === 'cKova' || to === 'cKova') return {};
  const key = WALLET_SYNC_KEYS[assetKindIndex(from === 'sKova' ? to : from)];
  return { lastSync: key ? await keyValueStore.get(key) : null };
}

/** Gives the pending exchange if no answer came, and null once it is made. Rejects when it was refused. */
export const sendExchange = (
  adapter: ExchangeAdapter,
  { from, to, amount }: ExchangeOrder,
): Promise<Keyed<ExchangeOrder> | null> =>
  payOnce(adapter, { from, to, amount }, async ({ idempotencyKey }) => {
    const request = { ...adapter.session, amount, ...(await lastSyncFor({ from, to })) };
    await exchangeApi.exchange({ from, to }, request, idempotencyKey);
  });

/** After an exchange both histories have a new row. */
export const refreshHistories = ({ session, schemas }: ExchangeAdapter, { from, to }: Pair) =>
  logRejections(
    'refreshing the histories of an exchange',
    [from, to].map((kind) =>
      syncHistory(assetKindIndex(kind), session.userId, session.token, schemas),
    ),
  );
