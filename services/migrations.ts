import { SETTLEMENT_PEER } from '@/api/contract/walletRoutes';
import { itemId } from './game/character';
import { countEarnings } from './land/earnings';
import { phoneHash } from './phone/phoneHash';
import type {
  Account,
  Accounts,
  Lands,
  Players,
  Purse,
  PurseKind,
  ServiceState,
  Wallets,
} from './state';
import { HOUSE, move } from './wallet/ledger';

/** Land was once paid from a purse of its own. What is left there becomes lKova, which pays for it now. */
function moveLandCoins(wallets: Wallets, lands: Lands, now: number): void {
  const purses: Record<string, Partial<Record<PurseKind | 'landKova', Purse>>> = lands.purses;
  for (const [owner, own] of Object.entries(purses)) {
    const amount = own.landKova?.balance ?? 0;
    delete own.landKova;
    if (amount <= 0) continue;
    const memo = 'Coins for land';
    const from = SETTLEMENT_PEER;
    move(wallets, { type: 'reward', kind: 'lKova', amount, from, to: owner, memo, at: now });
  }
}

/**
 * Land once earned nothing, and choosing a type of it brought nothing. Whoever owned some then is paid from now
 * on, and whoever had chosen may choose again.
 */
function startEarnings(lands: Lands, now: number): void {
  if (!lands.earnings) {
    lands.earnings = {};
    for (const member of Object.values(lands.members)) delete member.chosenType;
  }
  const owners = new Set(Object.values(lands.tiles).flatMap((holdings) => Object.keys(holdings)));
  for (const owner of owners) {
    if (!lands.earnings[owner]) countEarnings(lands, owner, now);
  }
}

/** Items once changed their looks only at high levels. Those that players have catch up. */
function dress(players: Players): void {
  for (const { beauty, items } of Object.values(players)) {
    for (const item of items) item.id = itemId(item.type, beauty.gender, item.level);
  }
}

/** The numbers that users have confirmed were once stored as they are. */
function hashPhoneNumbers(accounts: Accounts): void {
  for (const account of Object.values(accounts)) {
    const phone: (Account['phone'] & { number?: string }) | undefined = account.phone;
    if (!phone?.number) continue;
    account.phone = { hash: phoneHash(phone.number), isConfirmed: phone.isConfirmed };
  }
}

/** The keys of orders once stood in the books. */
function collectOrders(state: ServiceState): void {
  const { wallets, lands, orders } = state;
  for (const former of ['gameOrders', 'cancelledOrders']) Reflect.deleteProperty(state, former);
  for (const [owner, purses] of [...Object.entries(wallets), ...Object.entries(lands.purses)]) {
    for (const entry of Object.values(purses).flatMap(({ entries }) => entries)) {
      const key: unknown = Reflect.get(entry, 'idempotencyKey');
      if (typeof key !== 'string') continue;
      Reflect.deleteProperty(entry, 'idempotencyKey');
      // Both sides have the entry. Rewards are ordered by who gets them.
      if (owner !== (entry.from === HOUSE ? entry.to : entry.from)) continue;
      orders[owner] ??= [];
      orders[owner].push({ key, at: entry.created });
    }
  }
}

/** Brings data that an earlier version has stored up to date. Call it before anything else reads them. */
export function migrate(state: ServiceState, now: number): void {
  const { accounts, game, wallets, lands } = state;
  moveLandCoins(wallets, lands, now);
  startEarnings(lands, now);
  dress(game);
  hashPhoneNumbers(accounts);
  collectOrders(state);
}
