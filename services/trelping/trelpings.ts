import type { TrelpingState } from '@/api/contract/records';
import { computeKovaCoin } from '@/rules/accrual';
import { earningsOf } from '../referral/earnings';
import type { ServiceState } from '../state';
import { HOUSE, move } from '../wallet/ledger';
import { fromMillionths, toMillionths } from '../wallet/millionths';

/** What each user has asked for, the oldest first. */
export type Trelpings = Record<string, TrelpingState[]>;

/** How long it takes to carry one out. */
const WORK_MS = 30_000;

export const waitingTrelpings = (trelpings: Trelpings): TrelpingState[] =>
  Object.values(trelpings).flatMap((all) => all.filter(({ processing }) => processing));

export function newTrelping(munber: number, now: number): TrelpingState {
  return {
    munber,
    type: 0,
    createdTimestamp: now,
    trelpingTimestamp: 0,
    endTimestamp: 0,
    processing: true,
    amount: 0,
    coinTxHash: null,
    lock: false,
    assignNum: 1,
    errorMemo: null,
  };
}

export function failTrelping(trelping: TrelpingState, now: number): void {
  const errorMemo = 'The chain was busy. Please ask again.';
  Object.assign(trelping, { endTimestamp: now, processing: false, errorMemo });
}

/** Pays what the user has earned by the hour since the last one. */
function carryOut(
  { accounts, wallets, trelpings }: Pick<ServiceState, 'accounts' | 'wallets' | 'trelpings'>,
  userId: string,
  trelping: TrelpingState,
  now: number,
): void {
  const paidUntil = Math.max(
    0,
    ...(trelpings[userId] ?? []).map(({ trelpingTimestamp }) => trelpingTimestamp),
  );
  const earnings = earningsOf(accounts, userId, now);
  const earned = computeKovaCoin(earnings, now) - computeKovaCoin(earnings, paidUntil);
  // Cut, not rounded: nobody gets a fraction that they have yet to earn.
  const amount = Math.floor(earned * 1_000_000) / 1_000_000;
  const paid = move(wallets, {
    type: 'reward',
    kind: 'sKova',
    amount: toMillionths(amount),
    from: HOUSE,
    to: userId,
    memo: 'Trelping',
    at: now,
  });
  Object.assign(trelping, {
    trelpingTimestamp: now,
    endTimestamp: now,
    processing: false,
    amount: fromMillionths(paid.amount),
    coinTxHash: paid.hash,
  });
}

/** Carries out the Trelpings whose time has come, or all that wait. */
export function carryOutDue(
  books: Pick<ServiceState, 'accounts' | 'wallets' | 'trelpings'>,
  now: number,
  all = false,
): void {
  for (const [userId, own] of Object.entries(books.trelpings)) {
    const waiting = own.find(({ processing }) => processing);
    if (waiting && (all || now >= waiting.createdTimestamp + WORK_MS)) {
      carryOut(books, userId, waiting, now);
    }
  }
}
