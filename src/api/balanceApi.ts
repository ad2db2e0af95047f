import { KIND_API_URLS } from '@/config/appConfig';
import type { SessionFields } from './contract/session';
import { kindRoutes } from './contract/walletRoutes';
import { ask } from './http';
import { envelopeAlt, envelopeWithAppName } from './payloadCipher';
import { transferApi } from './transferApi';

type BalanceFetcher = (session: SessionFields) => Promise<number>;

const ofKind =
  (kind: Exclude<keyof typeof kindRoutes.balance, 'zibu'>): BalanceFetcher =>
  async (session) => {
    const body = await envelopeWithAppName(session);
    return (await ask(KIND_API_URLS[kind], kindRoutes.balance[kind], body)).data.balance;
  };

/** What the user has of each asset kind. They reject when the service refuses or doesn't answer. */
export const balanceFetchers = {
  sKova: transferApi.sKova.balance,
  aKova: ofKind('aKova'),
  bKova: ofKind('bKova'),
  lKova: ofKind('lKova'),
  gKova: ofKind('gKova'),
  rKova: ofKind('rKova'),
  cKova: transferApi.cKova.balance,
  zibu: async (session) =>
    (await ask(KIND_API_URLS.zibu, kindRoutes.balance.zibu, await envelopeAlt(session))).data
      .balance,
  Dorvik: transferApi.Dorvik.balance,
} satisfies Record<string, BalanceFetcher>;

export type BalanceKind = keyof typeof balanceFetchers;
