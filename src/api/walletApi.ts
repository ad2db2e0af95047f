import { KIND_API_URLS, WALLET_API_URL } from '@/config/appConfig';
import type { HttpAnswer } from './contract/httpAnswer';
import type { AnswerOf, Encryption, Fields, Route, Sent, SentTo } from './contract/route';
import { cKovaRoutes, dorvikRoutes, kindRoutes, sKovaRoutes } from './contract/walletRoutes';
import { post, requestTo, send } from './http';
import { atKind, type KindTable, type RouteIn } from './kindRequest';

/**
 * The wallet's requests for callers that bring the finished body. The app's own screens don't: they use
 * `transferApi`, `exchangeApi`, `balanceApi` and `historyApi`.
 */

/** Some requests have two addresses. The caller's flag chooses the first; without it the second is taken. */
const toEither =
  <F extends Fields, Answer, E extends Encryption>(
    base: string,
    first: Route<F, Answer, E>,
    second: Route<F, Answer, E>,
  ) =>
  (useFirstAddress: boolean | undefined, body: Sent<F, E>) =>
    post(base, useFirstAddress ? first : second, body);

const toKind =
  <Table extends KindTable>(table: Table) =>
  async (
    kind: string,
    body: SentTo<RouteIn<Table>>,
  ): Promise<HttpAnswer<AnswerOf<RouteIn<Table>>>> => {
    const [base, { path }] = atKind(table, kind);
    return send(base + path, body);
  };

const fullHistory = toKind(kindRoutes.fullHistory);
const fullHistoryAlt = toKind(kindRoutes.fullHistoryAlt);

export const walletApi = {
  downloadSKovaHistory: toEither(
    KIND_API_URLS.sKova,
    sKovaRoutes.fullHistory,
    sKovaRoutes.fullHistoryAlt,
  ),
  syncSKovaHistory: requestTo(KIND_API_URLS.sKova, sKovaRoutes.history),
  downloadHistoryByKind: (
    useFirstAddress: boolean | undefined,
    ...request: Parameters<typeof fullHistory>
  ) => (useFirstAddress ? fullHistory : fullHistoryAlt)(...request),
  syncHistoryByKind: toKind(kindRoutes.history),
  transferDorvik: requestTo(WALLET_API_URL, dorvikRoutes.transfer),
  fetchDorvikBalance: requestTo(WALLET_API_URL, dorvikRoutes.balance),
  downloadDorvikHistory: toEither(
    WALLET_API_URL,
    dorvikRoutes.fullHistory,
    dorvikRoutes.fullHistoryAlt,
  ),
  syncDorvikHistory: requestTo(WALLET_API_URL, dorvikRoutes.history),
  exchangeByKindA: toKind(kindRoutes.fromSKova),
  exchangeByKindB: toKind(kindRoutes.toSKova),
  exchangeCKovaZibuA: toKind(kindRoutes.fromGKova),
  exchangeCKovaZibuB: toKind(kindRoutes.toGKova),
  exchangeGKovaA: toKind({ gKova: kindRoutes.fromSKova.gKova }),
  exchangeGKovaB: toKind({ gKova: kindRoutes.toSKova.gKova }),
  fetchCKovaBalance: requestTo(KIND_API_URLS.cKova, kindRoutes.balance.cKova),
  downloadCKovaHistory: toEither(
    KIND_API_URLS.cKova,
    cKovaRoutes.fullHistory,
    cKovaRoutes.fullHistoryAlt,
  ),
  transferCKova: requestTo(KIND_API_URLS.cKova, cKovaRoutes.transfer),
  checkCKovaReceiver: requestTo(KIND_API_URLS.cKova, cKovaRoutes.findReceiver),
  fetchZibuBalance: requestTo(KIND_API_URLS.zibu, kindRoutes.balance.zibu),
};
