import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import type { gameRoutes } from './contract/gameRoutes';
import type { PurchaseReply } from './contract/landRecords';
import type { AnswerOf, Done, OrderMark } from './contract/route';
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

export type GameOrder = {
  [Name in keyof GameRoutes]: GameRoutes[Name] extends OrderMark ? Name : never;
}[keyof GameRoutes];

/** Each kind of order: what its form has to know to show it again, and what the services answer. */
export type Orders = {
  sKova: { details: Transfer; answer: AnswerOf<typeof sKovaRoutes.transfer> };
  Dorvik: { details: Transfer; answer: AnswerOf<typeof dorvikRoutes.transfer> };
  cKova: { details: Transfer; answer: Done };
  exchange: { details: Exchange; answer: Done };
  tokenizing: { details: Tokenizing; answer: Done };
  land: { details: undefined; answer: PurchaseReply };
} & {
  [Name in GameOrder]: { details: undefined; answer: AnswerOf<GameRoutes[Name]> };
};

export type OrderKind = keyof Orders;

export interface Order<Kind extends OrderKind> {
  kind: Kind;
  /** Names the order to the user in a few words that fit into every language, such as `10 sKova → bruno`. */
  what: string;
  details: Orders[Kind]['details'];
}

export interface OpenOrder<Kind extends OrderKind = OrderKind> extends Order<Kind> {
  key: string;
  /** No answer has come, and nobody could tell the outcome so far. */
  isUnanswered: boolean;
}

/** What has become of an order. While nobody can tell, `isMade` is missing. */
export interface Outcome<Kind extends OrderKind = OrderKind> {
  isMade?: boolean;
  /** Missing if there is a newer order of this kind, from another phone: the services then forget the answer. */
  answer?: Orders[Kind]['answer'];
  /** What the services say against it, or that the session has ended. */
  error?: unknown;
}
