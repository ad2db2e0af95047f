/*
 * Prepares the past of the demo wallets as a list of dated events, without moving anything yet.
 * Each event does its work only when happen is called with its time, and then writes to the given
 * state. The list is not in order of time, so demoState sorts it together with the land events
 * before it runs them. Starting amounts have to come first, since the payments draw on them.
 */
import type { AssetKind, TrelpingState } from '@/api/contract/records';
import { DAY_MS } from '@/rules/dates';
import type { ServiceState } from '../state';
import { failTrelping, newTrelping, payTrelping } from '../trelping/trelpings';
import { fee } from '../wallet/fees';
import { HOUSE, move } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';

/** What each user began with. */
const STARTS: readonly [owner: string, kind: AssetKind, amount: number][] = [
  ['alice', 'sKova', 5200],
  ['alice', 'gKova', 1250.5],
  ['alice', 'lKova', 130_000],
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
/** The eighth of alice's Trelpings failed. */
const TRELPINGS = 9;
const FAILED = 8;
const DAYS_BETWEEN = 20;

/** Something that a demo user did, or got, before the services began. */
export interface DemoEvent {
  at: number;
  happen(at: number): void;
}

/** Half a year in which the demo users paid each other every week, and alice earned by her Trelpings. */
export function walletEvents(state: ServiceState, now: number): DemoEvent[] {
  const { wallets } = state;
  // Pays out of HOUSE. Amounts are given here in whole coins and converted, while the weekly
  // transfers below convert theirs beforehand.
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

  // That is 27 weeks, or 189 days, ago: one week before the oldest payment and 21 days before the
  // first Trelping.
  const start = now - (WEEKS + 1) * 7 * DAY_MS;
  const events: DemoEvent[] = STARTS.map(([owner, kind, amount]) => ({
    at: start,
    happen: (at) => reward(owner, kind, amount, 'Welcome', at),
  }));

  for (let week = WEEKS; week > 0; week--) {
    const memo = MEMOS[week % MEMOS.length] ?? '';
    // Varies from 2 to 12.75 in steps of a quarter, and is the same at every start. For week 26 it
    // is 2 + 182 % 11 + 2 / 4 = 8.5.
    const amount = toMillionths(2 + ((week * 7) % 11) + (week % 4) / 4);
    // Alice pays in two weeks out of three, and bruno in each week divisible by 3.
    const [from, to] = week % 3 ? ['alice', 'bruno'] : ['bruno', 'alice'];
    const payEachOther = (at: number) => {
      for (const kind of SENT_KINDS) {
        move(wallets, { type: 'transfer', kind, amount, from, to, memo, at });
        // The sender bears the fee, in the same kind as the transfer and at the same time.
        move(wallets, fee(kind, from, 'Transfer', at));
      }
      reward('alice', 'gKova', 1.25, 'Weekly reward', at);
    };
    events.push({ at: now - week * 7 * DAY_MS, happen: payEachOther });
  }

  // The state holds this very array, still empty. The events below fill it when they run.
  const own: TrelpingState[] = [];
  state.trelpings.alice = own;
  for (let munber = 1; munber <= TRELPINGS; munber++) {
    const ask = (at: number) => {
      const trelping = newTrelping(munber, at);
      own.push(trelping);
      if (munber === FAILED) failTrelping(trelping, at);
      else payTrelping(state, 'alice', trelping, at);
    };
    // Higher numbers lie later, so running by time also adds them in order of number. The first is
    // 8 + 8 * 20 = 168 days old, the failed eighth 28 and the ninth 8.
    const at = now - (8 + (TRELPINGS - munber) * DAYS_BETWEEN) * DAY_MS;
    events.push({ at, happen: ask });
  }

  return events;
}
