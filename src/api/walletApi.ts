import { KIND_API_URLS, WALLET_API_URL } from '@/config/appConfig';
import type { AssetKind } from './contract/records';
import type { AnswerOf, AnyRoute, Encryption, Fields, Route, Sent, SentTo } from './contract/route';
import { cKovaRoutes, dorvikRoutes, kindRoutes, sKovaRoutes } from './contract/walletRoutes';
import { post, RequestError, send } from './http';

const to =
  <F extends Fields, Answer, E extends Encryption>(base: string, route: Route<F, Answer, E>) =>
  (body: Sent<F, E>) =>
    post(base, route, body);

/** Some requests have two addresses. The caller's flag chooses the first; without it the second is taken. */
const toEither =
  <F extends Fields, Answer, E extends Encryption>(
    base: string,
    first: Route<F, Answer, E>,
    second: Route<F, Answer, E>,
  ) =>
  (useFirstAddress: boolean | undefined, body: Sent<F, E>) =>
    post(base, useFirstAddress ? first : second, body);

type KindTable = Partial<Record<AssetKind, AnyRoute>>;
type RouteIn<Table extends KindTable> = NonNullable<Table[keyof Table & AssetKind]>;

const bases = new Map<string, string>(Object.entries(KIND_API_URLS));

/** For a kind without an address nothing is sent, and the request fails as if no answer had come. */
function toKind<Table extends KindTable>(table: Table) {
  const routes = new Map(Object.entries(table));
  return async (kind: string, body: SentTo<RouteIn<Table>>) => {
    const base = bases.get(kind);
    const path = routes.get(kind)?.path;
    if (base === undefined || path === undefined) throw new RequestError(`No address for ${kind}`);
    return send<AnswerOf<RouteIn<Table>>>(base + path, body);
  };
}

const fullHistory = toKind(kindRoutes.fullHistory);
const fullHistoryAlt = toKind(kindRoutes.fullHistoryAlt);

export const walletApi = {
  downloadSKovaHistory: toEither(
    KIND_API_URLS.sKova,
    sKovaRoutes.fullHistory,
    sKovaRoutes.fullHistoryAlt,
  ),
  syncSKovaHistory: to(KIND_API_URLS.sKova, sKovaRoutes.history),
  downloadHistoryByKind: (
    useFirstAddress: boolean | undefined,
    ...request: Parameters<typeof fullHistory>
  ) => (useFirstAddress ? fullHistory : fullHistoryAlt)(...request),
  syncHistoryByKind: toKind(kindRoutes.history),
  transferDorvik: to(WALLET_API_URL, dorvikRoutes.transfer),
  fetchDorvikBalance: to(WALLET_API_URL, dorvikRoutes.balance),
  downloadDorvikHistory: toEither(
    WALLET_API_URL,
    dorvikRoutes.fullHistory,
    dorvikRoutes.fullHistoryAlt,
  ),
  syncDorvikHistory: to(WALLET_API_URL, dorvikRoutes.history),
  exchangeByKindA: toKind(kindRoutes.fromSKova),
  exchangeByKindB: toKind(kindRoutes.toSKova),
  exchangeCKovaZibuA: toKind(kindRoutes.fromGKova),
  exchangeCKovaZibuB: toKind(kindRoutes.toGKova),
  exchangeGKovaA: toKind({ gKova: kindRoutes.fromSKova.gKova }),
  exchangeGKovaB: toKind({ gKova: kindRoutes.toSKova.gKova }),
  fetchCKovaBalance: to(KIND_API_URLS.cKova, kindRoutes.balance.cKova),
  downloadCKovaHistory: toEither(
    KIND_API_URLS.cKova,
    cKovaRoutes.fullHistory,
    cKovaRoutes.fullHistoryAlt,
  ),
  transferCKova: to(KIND_API_URLS.cKova, cKovaRoutes.transfer),
  checkCKovaReceiver: to(KIND_API_URLS.cKova, cKovaRoutes.findReceiver),
  fetchZibuBalance: to(KIND_API_URLS.zibu, kindRoutes.balance.zibu),
};
