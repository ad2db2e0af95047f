import type { SessionFields } from '@/api/contract/session';
import { TOKENIZING_MEMO, type TokenizingCoin } from '@/api/contract/tokenizingRoutes';
import { tokenizingApi } from '@/api/tokenizingApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { COIN_NAME, EXCHANGE_ROW } from '@/config/textConstants';
import { CKOVA_INDEX, DORVIK_INDEX } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { divideAmount } from '@/rules/tokenizing';
import { type OpenPayment, type PaymentBook, payOnce } from '@/views/wallet/payment/payOnce';

export interface TokenRequest {
  coin: TokenizingCoin;
  amount: number;
}

/** In the history of the kind that the user pays with, the fee has a row of its own. */
export const requestBook = (
  session: SessionFields,
  schemas: readonly (HistorySchema | undefined)[],
): PaymentBook<TokenRequest> => ({
  session,
  schemas,
  openKey: STORAGE_KEYS.OPEN_TOKENIZING,
  paidWith: ({ coin }) => (coin === COIN_NAME ? CKOVA_INDEX : DORVIK_INDEX),
  isRowOf: ({ type, memo, amount }, request) =>
    type === EXCHANGE_ROW &&
    memo === TOKENIZING_MEMO &&
    amount === divideAmount(request.coin, request.amount).received,
});

/** Gives the request back if no answer came, and null once it is made. Rejects when it was refused. */
export const sendRequest = (
  book: PaymentBook<TokenRequest>,
  { coin, amount }: TokenRequest,
  password: string,
): Promise<OpenPayment<TokenRequest> | null> =>
  payOnce(book, { coin, amount }, () =>
    tokenizingApi.requestTokenize(coin, book.session, password, amount),
  );
