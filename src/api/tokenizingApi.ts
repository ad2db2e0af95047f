import { TOKENIZE_API_URL } from '@/config/appConfig';
import { delay } from '@/helpers/time/delay';
import { ask } from './ask';
import type { Done } from './contract/route';
import type { SessionFields } from './contract/session';
import {
  tokenizingRoutes as routes,
  type TokenizingCoin,
  type TokenizingHistoryRow,
  type TokenizingStatusData,
  type WalletAddressRecord,
} from './contract/tokenizingRoutes';

/** What the user has just done appears in the history only after a moment. */
const HISTORY_DELAY_MS = 1000;

/** The history shows the last hundred requests. */
const NEWEST = { skip: 0, limit: 100 };

export const tokenizingApi = {
  fetchTokenizingStatus: async (session: SessionFields): Promise<TokenizingStatusData> =>
    (await ask(TOKENIZE_API_URL, routes.status, session)).data,

  async registerWalletAddress(
    session: SessionFields,
    password: string,
    address: string,
  ): Promise<WalletAddressRecord> {
    const body = { ...session, password, address };
    return (await ask(TOKENIZE_API_URL, routes.register, body)).data;
  },

  async resetWalletAddress(session: SessionFields): Promise<void> {
    await ask(TOKENIZE_API_URL, routes.reset, session);
  },

  requestTokenize(
    coin: TokenizingCoin,
    session: SessionFields,
    password: string,
    amount: number,
    idempotencyKey: string,
  ): Promise<Done> {
    const body = { ...session, password, amount };
    return ask(TOKENIZE_API_URL, routes.tokenize[coin], body, idempotencyKey);
  },

  async fetchTokenizingHistory(
    coin: TokenizingCoin,
    session: SessionFields,
  ): Promise<TokenizingHistoryRow[]> {
    await delay(HISTORY_DELAY_MS);
    const body = { ...session, ...NEWEST };
    return (await ask(TOKENIZE_API_URL, routes.history[coin], body)).data.rows;
  },
};
