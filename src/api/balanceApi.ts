/*
 * Gives each asset kind a function that fetches its balance for a session. Three kinds use the one
 * of `transferApi`; the others get theirs from `ofKind`, which asks the kind's own route.
 */
import { ask } from './ask';
import type { SessionFields } from './contract/session';
import { kindRoutes } from './contract/walletRoutes';
import { atKind } from './kindRequest';
import { transferApi } from './transferApi';

type BalanceFetcher = (session: SessionFields) => Promise<number>;

/**
 * `atKind` supplies the first arguments of `ask`, the address and the route.
 */
const ofKind =
  (kind: keyof typeof kindRoutes.balance): BalanceFetcher =>
  async (session) =>
    (await ask(...atKind(kindRoutes.balance, kind), session)).data.balance;

/** What the user has of each asset kind. They reject when the service refuses or doesn't answer. */
export const balanceFetchers = {
  sKova: transferApi.sKova.balance,
  aKova: ofKind('aKova'),
  bKova: ofKind('bKova'),
  lKova: ofKind('lKova'),
  gKova: ofKind('gKova'),
  rKova: ofKind('rKova'),
  cKova: transferApi.cKova.balance,
  zibu: ofKind('zibu'),
  Dorvik: transferApi.Dorvik.balance,
} satisfies Record<string, BalanceFetcher>;

/**
 * Stays a union of the exact names because `satisfies` doesn't widen the object's keys.
 */
export type BalanceKind = keyof typeof balanceFetchers;
