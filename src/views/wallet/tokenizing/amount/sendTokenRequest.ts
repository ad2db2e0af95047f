import type { SessionFields } from '@/api/contract/session';
import type { TokenizingCoin } from '@/api/contract/tokenizingRoutes';
import type { Keyed } from '@/api/idempotencyKey';
import { tokenizingApi } from '@/api/tokenizingApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { assetKindIndex } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { type PaymentAdapter, payOnce } from '@/views/wallet/payment/payOnce';
import { PAID_WITH } from '@/views/wallet/tokenizing/coins';

export interface TokenRequest {
  coin: TokenizingCoin;
  amount: number;
}

export const tokenRequestAdapter = (
  session: SessionFields,
  schemas: readonly (HistorySchema | undefined)[],
): PaymentAdapter<TokenRequest> => ({
  session,
  schemas,
  pendingKey: STORAGE_KEYS.OPEN_TOKENIZING,
  paidWith: ({ coin }) => assetKindIndex(PAID_WITH[coin]),
});

/** Gives the pending request if no answer came, and null once it is made. Rejects when it was refused. */
export const sendTokenRequest = (
  adapter: PaymentAdapter<TokenRequest>,
  { coin, amount }: TokenRequest,
  password: string,
): Promise<Keyed<TokenRequest> | null> =>
  payOnce(adapter, { coin, amount }, ({ idempotencyKey }) =>
    tokenizingApi.requestTokenize(coin, adapter.session, password, amount, idempotencyKey),
  );
