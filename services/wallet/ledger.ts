import { randomBytes } from 'node:crypto';
import type { AssetKind } from '@/api/contract/records';
import { Refusal } from '../server/refusal';

/** The other side of fees, rewards and exchanges. No user's ID holds a blank or a capital letter. */
export const HOUSE = 'Velmora';

export type EntryType = 'transfer' | 'fee' | 'exchange' | 'reward';

/** One movement, as both sides have it in their history. Amounts are whole millionths. */
export interface Entry {
  type: EntryType;
  amount: number;
  hash: string;
  from: string;
  to: string;
  created: number;
  memo: string;
}

/** What a user holds of one kind; the balance is the sum of the entries, the oldest of them first. */
export interface Purse {
  balance: number;
  /** Set aside besides the balance; it can't be moved. */
  reserved: number;
  entries: Entry[];
}

export type Wallets = Record<string, Partial<Record<AssetKind, Purse>>>;

const EMPTY: Purse = { balance: 0, reserved: 0, entries: [] };

export const readPurse = (wallets: Wallets, owner: string, kind: AssetKind): Readonly<Purse> =>
  wallets[owner]?.[kind] ?? EMPTY;

function openPurse(wallets: Wallets, owner: string, kind: AssetKind): Purse {
  wallets[owner] ??= {};
  wallets[owner][kind] ??= { balance: 0, reserved: 0, entries: [] };
  return wallets[owner][kind];
}

export type Movement = Omit<Entry, 'hash' | 'created'> & { kind: AssetKind; at: number };

/** The one way by which a balance ever changes. The house alone gives what it does not have. */
export function move(wallets: Wallets, { kind, at, ...movement }: Movement): Entry {
  const { from, to, amount } = movement;
  const sides = [from, to]
    .filter((side) => side !== HOUSE)
    .map((side) => ({ side, purse: openPurse(wallets, side, kind) }));

  // A phone asks for what is newer than its newest entry, so no two of a purse share an instant.
  const newest = Math.max(0, ...sides.map(({ purse }) => purse.entries.at(-1)?.created ?? 0));
  const entry: Entry = {
    ...movement,
    hash: randomBytes(32).toString('hex'),
    created: Math.max(at, newest + 1),
  };
  for (const { side, purse } of sides) {
    purse.balance += side === from ? -amount : amount;
    if (purse.balance < 0) throw new Refusal(409, 'Your balance is too low.');
    purse.entries.push({ ...entry });
  }
  return entry;
}

/** The entries after an instant, the newest first. */
export function entriesSince({ entries }: Readonly<Purse>, instant: number): Entry[] {
  const first = entries.findLastIndex(({ created }) => created <= instant) + 1;
  return entries.slice(first).reverse();
}
