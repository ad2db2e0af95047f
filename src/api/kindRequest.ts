import { KIND_API_URLS } from '@/config/appConfig';
import type { AnyRoute } from './contract/route';
import { RequestError } from './http';

type KindUrls = typeof KIND_API_URLS;
export type KindTable = Partial<Record<keyof KindUrls, AnyRoute>>;
export type RouteIn<Table extends KindTable> = NonNullable<Table[keyof Table & keyof KindUrls]>;

const has = <Table extends object>(table: Table, name: PropertyKey): name is keyof Table =>
  Object.hasOwn(table, name);

/**
 * Where a request of `kindRoutes` goes for one kind of coin, for `ask`. For a kind without this request
 * it throws, as if no answer had come.
 */
export function atKind<Table extends KindTable>(
  table: Table,
  kind: string,
): [base: string, route: RouteIn<Table>] {
  const route = has(table, kind) && has(KIND_API_URLS, kind) && table[kind];
  if (!route) throw new RequestError(`No address for ${kind}`);
  return [KIND_API_URLS[kind], route];
}
