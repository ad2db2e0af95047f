import type { SessionFields } from '@/api/contract/session';
import { TOKENIZING_MEMO, type TokenizingCoin } from '@/api/contract/tokenizingRoutes';
import { tokenizingApi } from '@/api/tokenizingApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { EXCHANGE_ROW } from '@/config/textConstants';
import { assetKindIndex } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { divideAmount } from '@/rules/tokenizing';
import { type PaymentAdapter, type PendingPayment, payOnce } from '@/views/wallet/payment/payOnce';
import { PAID_WITH } from '@/views/wallet/tokenizing/coins';

export interface TokenRequest {
  coin: TokenizingCoin;
  amount: number;
}

/** In the history of the kind that the user pays with, the fee has a row of its own. */
export const tokenRequestAdapter = (
  session: SessionFields,
  schemas: readonly (HistorySchema | undefined)[],
): PaymentAdapter<TokenRequest> => ({
  session,
  schemas,
  pendingKey: STORAGE_KEYS.OPEN_TOKENIZING,
  paidWith: ({ coin }) => assetKindIndex(PAID_WITH[coin]),
  isRowOf: ({ type, memo, amount }, request) =>
    type === EXCHANGE_ROW &&
    memo === TOKENIZING_MEMO &&
    amount === divideAmount(request.coin, request.amount).received,
});

/** Gives the pending request if no answer came, and null once it is made. Rejects when it was refused. */
export const sendTokenRequest = (
  adapter: PaymentAdapter<TokenRequest>,
  { coin, amount }: TokenRequest,
  password: string,
  lastTry: PendingPayment<TokenRequest> | null = null,
): Promise<PendingPayment<TokenRequest> | null> =>
  payOnce(adapter, { coin, amount }, lastTry, ({ idempotencyKey }) =>
    tokenizingApi.requestTokenize(coin, adapter.session, password, amount, idempotencyKey),
  );
