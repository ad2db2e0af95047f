import type { TrelpingState } from '@/api/contract/records';
import { notePayment, unpaidEarnings } from '../referral/earnings';
import { JOB_DURATION_MS, type Job } from '../server/job';
import type { ServiceState } from '../state';
import { HOUSE, move } from '../wallet/ledger';
import { fromMillionths, toMillionths } from '../wallet/millionths';

type PaidFrom = Pick<ServiceState, 'accounts' | 'wallets' | 'trelpings'>;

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
export function payTrelping(
  { accounts, wallets, trelpings }: PaidFrom,
  userId: string,
  trelping: TrelpingState,
  now: number,
): void {
  const paidUntil = Math.max(
    0,
    ...(trelpings[userId] ?? []).map(({ trelpingTimestamp }) => trelpingTimestamp),
  );
  const earned = unpaidEarnings(accounts, userId, paidUntil, now);
  // Cut, not rounded: nobody gets a fraction that they have yet to earn.
  const amount = Math.floor(earned * 1_000_000) / 1_000_000;
  // The machine's clock was set back to before the account or the last Trelping.
  if (amount <= 0) {
    failTrelping(trelping, now);
    return;
  }
  const paid = move(wallets, {
    type: 'reward',
    kind: 'sKova',
    amount: toMillionths(amount),
    from: HOUSE,
    to: userId,
    memo: 'Trelping',
    at: now,
  });
  notePayment(accounts, userId, paidUntil, now);
  Object.assign(trelping, {
    trelpingTimestamp: now,
    endTimestamp: now,
    processing: false,
    amount: fromMillionths(paid.amount),
    coinTxHash: paid.hash,
  });
}

/**
 * Jobs only run when a request comes in, which may be weeks later. The Trelping is still paid as of the
 * time when it was due, and the user can request the next one as early as usual.
 */
export const trelpingJobs = ({ trelpings }: Pick<ServiceState, 'trelpings'>): Job[] =>
  Object.entries(trelpings).flatMap(([userId, own]) =>
    own.flatMap(({ processing, createdTimestamp }, at) => {
      if (!processing) return [];
      const due = createdTimestamp + JOB_DURATION_MS;
      const run = (state: ServiceState, now: number) => {
        const trelping = state.trelpings[userId]?.[at];
        if (trelping) payTrelping(state, userId, trelping, Math.min(now, due));
      };
      return [{ name: `Trelping ${at} of ${userId}`, due, run }];
    }),
  );
