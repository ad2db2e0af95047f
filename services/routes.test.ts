import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { AnyRoute } from '@/api/contract/route';
import { services } from './start';

const CONTRACT = join(__dirname, '../src/api/contract');

const isRoute = (value: object): value is AnyRoute =>
  'path' in value && 'fields' in value && 'encryption' in value;

/** The routes in a module of the contract, also those in tables within tables. */
const routesIn = (value: unknown): AnyRoute[] => {
  if (typeof value !== 'object' || value === null) return [];
  return isRoute(value) ? [value] : Object.values(value).flatMap(routesIn);
};

test('a service answers every route of the contract', () => {
  const routes = readdirSync(CONTRACT).flatMap((file) => routesIn(require(join(CONTRACT, file))));
  const answered = new Set(
    services.flatMap(({ operations }) => operations.map(({ route }) => route)),
  );
  expect(routes.length).toBeGreaterThan(50);
  expect(routes.filter((route) => !answered.has(route)).map(({ path }) => path)).toEqual([]);
});
