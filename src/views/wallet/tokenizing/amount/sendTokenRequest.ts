import type { SessionFields } from '@/api/contract/session';
import { syncHistory } from '@/api/historySync';
import { placeOrder } from '@/api/orders';
import type { Tokenizing } from '@/api/orderTypes';
import { tokenizingApi } from '@/api/tokenizingApi';
import { assetKindIndex } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { coinAmount, PAID_WITH } from '@/views/wallet/tokenizing/coins';

/** Rejects if nothing was sent, for example because there is no connection. */
export async function sendTokenRequest(
  session: SessionFields,
  schemas: readonly (HistorySchema | undefined)[],
  { coin, amount }: Tokenizing,
  password: string,
): Promise<void> {
  await syncHistory(assetKindIndex(PAID_WITH[coin]), session.userId, session.token, schemas);
  const what = `Tokenizing: ${coinAmount(coin, amount)}`;
  await placeOrder({ kind: 'tokenizing', what, details: { coin, amount } }, (key) =>
    tokenizingApi.requestTokenize(coin, session, password, amount, key),
  );
}
