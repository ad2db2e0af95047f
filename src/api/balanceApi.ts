import { KIND_API_URLS, WALLET_API_URL } from '@/config/appConfig';
import type { SessionFields } from './contract/session';
import { dorvikRoutes, kindRoutes, sKovaRoutes } from './contract/walletRoutes';
import { ask } from './http';
import { envelopeAlt, envelopeWithAppName } from './payloadCipher';

type BalanceFetcher = (session: SessionFields) => Promise<number>;

const ofKind =
  (kind: Exclude<keyof typeof kindRoutes.balance, 'zibu'>): BalanceFetcher =>
  async (session) => {
    const body = await envelopeWithAppName(session);
    return (await ask(KIND_API_URLS[kind], kindRoutes.balance[kind], body)).data.balance;
  };

/** What the user has of each asset kind. They reject when the service refuses or doesn't answer. */
export const balanceFetchers = {
  sKova: async (session) =>
    (await ask(KIND_API_URLS.sKova, sKovaRoutes.balance, session)).data.sKovaBalance,
  aKova: ofKind('aKova'),
  bKova: ofKind('bKova'),
  lKova: ofKind('lKova'),
  gKova: ofKind('gKova'),
  rKova: ofKind('rKova'),
  cKova: ofKind('cKova'),
  zibu: async (session) =>
    (await ask(KIND_API_URLS.zibu, kindRoutes.balance.zibu, await envelopeAlt(session))).data
      .balance,
  Dorvik: async (session) =>
    (await ask(WALLET_API_URL, dorvikRoutes.balance, await envelopeWithAppName(session))).data
      .balance,
} satisfies Record<string, BalanceFetcher>;

export type BalanceKind = keyof typeof balanceFetchers;
