import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import type { gameRoutes } from './contract/gameRoutes';
import type { PurchaseReply } from './contract/landRecords';
import type { AnswerOf, Done } from './contract/route';
import type { TokenizingCoin } from './contract/tokenizingRoutes';
import type { dorvikRoutes, sKovaRoutes } from './contract/walletRoutes';

export interface Transfer {
  receiver: string;
  amount: number;
  memo: string;
}

export interface Exchange extends Pair<ExchangeKind> {
  amount: number;
}

export interface Tokenizing {
  coin: TokenizingCoin;
  amount: number;
}

type GameRoutes = typeof gameRoutes;

/** Each kind of order: what its form has to know to show it again, and what the services answer. */
export type Orders = {
  sKova: { details: Transfer; answer: AnswerOf<typeof sKovaRoutes.transfer> };
  Dorvik: { details: Transfer; answer: AnswerOf<typeof dorvikRoutes.transfer> };
  cKova: { details: Transfer; answer: Done };
  exchange: { details: Exchange; answer: Done };
  tokenizing: { details: Tokenizing; answer: Done };
  land: { details: undefined; answer: PurchaseReply };
} & {
  [Name in keyof GameRoutes]: { details: undefined; answer: AnswerOf<GameRoutes[Name]> };
};
