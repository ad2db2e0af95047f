import type { AssetKind } from '@/api/contract/records';
import { DAY_MS } from '@/rules/dates';
import { fee } from '../wallet/fees';
import { HOUSE, move, type Wallets } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';

/** What each user began with. */
const STARTS: readonly [owner: string, kind: AssetKind, amount: number][] = [
  ['alice', 'sKova', 5200],
  ['alice', 'gKova', 1250.5],
  ['alice', 'lKova', 320],
  ['alice', 'aKova', 154.25],
  ['alice', 'mKova', 80],
  ['alice', 'rKova', 61.7],
  ['alice', 'bKova', 250],
  ['alice', 'cKova', 2400],
  ['alice', 'zibu', 15000],
  ['alice', 'Dorvik', 830],
  ['bruno', 'sKova', 940],
  ['bruno', 'gKova', 310],
  ['bruno', 'cKova', 500],
  ['bruno', 'zibu', 2600],
  ['bruno', 'Dorvik', 220],
  ['carol', 'gKova', 75],
  ['carol', 'cKova', 140],
  ['carol', 'zibu', 900],
];

const MEMOS = ['Lunch', 'Concert tickets', '', 'Thank you!', 'Groceries', 'Taxi'] as const;
const SENT_KINDS = ['sKova', 'Dorvik', 'cKova'] as const;
const WEEKS = 26;

/** Half a year in which the demo users paid each other every week, and alice earned a little. */
export function demoWallets(now: number): Wallets {
  const wallets: Wallets = {};
  const reward = (to: string, kind: AssetKind, amount: number, memo: string, at: number) =>
    move(wallets, {
      type: 'reward',
      kind,
      amount: toMillionths(amount),
      from: HOUSE,
      to,
      memo,
      at,
    });

  const start = now - (WEEKS + 1) * 7 * DAY_MS;
  for (const [owner, kind, amount] of STARTS) reward(owner, kind, amount, 'Welcome', start);

  for (let week = WEEKS; week > 0; week--) {
    const at = now - week * 7 * DAY_MS;
    const memo = MEMOS[week % MEMOS.length] ?? '';
    const amount = toMillionths(2 + ((week * 7) % 11) + (week % 4) / 4);
    const [from, to] = week % 3 ? ['alice', 'bruno'] : ['bruno', 'alice'];
    for (const kind of SENT_KINDS) {
      move(wallets, { type: 'transfer', kind, amount, from, to, memo, at });
      move(wallets, fee(kind, from, 'Transfer', at));
    }
    reward('alice', 'gKova', 1.25, 'Weekly reward', at);
  }
  return wallets;
}
