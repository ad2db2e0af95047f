import { randomBytes } from 'node:crypto';
import { ASSET_KINDS } from '@/api/contract/records';
import { SETTLEMENT_PEER } from '@/api/contract/walletRoutes';
import { APP_NAME } from '@/config/textConstants';
import { Refusal } from '../server/refusal';
import type { LedgerEntry, Purse, PurseKind, Wallets } from '../state';

/** The other side of fees, rewards and exchanges. */
export const HOUSE = APP_NAME;

/** They pay the users and may owe more than they have. Over all purses, a kind's sum never changes. */
export const ISSUERS: readonly string[] = [HOUSE, SETTLEMENT_PEER];

const PURSE_KINDS: readonly PurseKind[] = [...ASSET_KINDS, 'lbKova', 'landCoupon'];

const EMPTY: Purse = { balance: 0, reserved: 0, entries: [] };

export const readPurse = (wallets: Wallets, owner: string, kind: PurseKind): Readonly<Purse> =>
  wallets[owner]?.[kind] ?? EMPTY;

function openPurse(wallets: Wallets, owner: string, kind: PurseKind): Purse {
  wallets[owner] ??= {};
  wallets[owner][kind] ??= { balance: 0, reserved: 0, entries: [] };
  return wallets[owner][kind];
}

export type Movement = Omit<LedgerEntry, 'hash' | 'created'> & { kind: PurseKind; at: number };

/**
 * Every change of a balance goes through here. It is double-entry bookkeeping: both sides get the entry,
 * and only issuers may pay more than they have.
 */
export function move(wallets: Wallets, { kind, at, ...movement }: Movement): LedgerEntry {
  const { from, to, amount } = movement;
  const sides = [from, to].map((side) => ({ side, purse: openPurse(wallets, side, kind) }));

  // Phones ask for entries later than their newest one, so two entries must never share an instant.
  const newest = Math.max(
    0,
    ...sides
      .filter(({ side }) => !ISSUERS.includes(side))
      .map(({ purse }) => purse.entries.at(-1)?.created ?? 0),
  );
  const entry: LedgerEntry = {
    ...movement,
    hash: randomBytes(32).toString('hex'),
    created: Math.max(at, newest + 1),
  };
  for (const { side, purse } of sides) {
    purse.balance += side === from ? -amount : amount;
    if (purse.balance < 0 && !ISSUERS.includes(side))
      throw new Refusal(409, 'Your balance is too low.');
    purse.entries.push({ ...entry });
  }
  return entry;
}

/** The entries made after the instant, the newest first. */
export function entriesSince({ entries }: Readonly<Purse>, instant: number): LedgerEntry[] {
  const first = entries.findLastIndex(({ created }) => created <= instant) + 1;
  return entries.slice(first).reverse();
}

/** When an account is removed, the house takes what is left: a kind's sum never changes. */
export function closePurses(wallets: Wallets, owner: string, now: number): void {
  for (const kind of PURSE_KINDS) {
    const { balance, reserved } = readPurse(wallets, owner, kind);
    const amount = balance + reserved;
    if (amount === 0) continue;
    openPurse(wallets, owner, kind).balance = amount;
    const memo = 'Account removed';
    move(wallets, { type: 'transfer', kind, amount, from: owner, to: HOUSE, memo, at: now });
  }
  delete wallets[owner];
}
