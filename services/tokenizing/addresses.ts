/*
 * Keeps one outside address per user and leads it through four stages, stored as a number from 0
 * to 3. `register` puts a new address at stage 0, and the jobs move it on as time passes, counting
 * from `since`. `reset` can delete it until it is registered, and tokenizing asks `isOpen` before
 * it takes anything. The functions change the state's own records in place, so there is nothing to
 * write back.
 */
import { randomBytes } from 'node:crypto';
import type { WalletAddressRecord } from '@/api/contract/tokenizingRoutes';
import { isOutsideAddress } from '@/rules/walletAddress';
import { JOB_DURATION_MS, type Job } from '../server/job';
import { Refusal } from '../server/refusal';
import type { OutsideAddress, OutsideAddresses } from '../state';

/** What an address goes through, one after the other. */
const STAGES = ['waiting', 'confirmed', 'registered', 'open'] as const;
/**
 * The order of `STAGES` gives these numbers, so `>=` reads as "has come at least this far".
 */
const OPEN = STAGES.indexOf('open');
const CONFIRMED = STAGES.indexOf('confirmed');
const REGISTERED = STAGES.indexOf('registered');

/**
 * Six random bytes make a code of 12 hex digits. `since` starts equal to `date`, but moves on with
 * the stages while `date` stays.
 */
const newAddress = (address: string, now: number): OutsideAddress => ({
  address,
  code: randomBytes(6).toString('hex').toUpperCase(),
  date: now,
  stage: 0,
  since: now,
});

/** For demo users who can tokenize from the start. */
export const openAddress = (address: string, date: number): OutsideAddress => ({
  ...newAddress(address, date),
  stage: OPEN,
});

export const isOpen = ({ stage }: OutsideAddress): boolean => stage === OPEN;

/**
 * Stage 1 gives `confirmed` with WAITING; stages 2 and 3 both give REGISTERED, so this record
 * alone doesn't tell whether tokenizing is open.
 */
export const recordOf = ({ address, code, date, stage }: OutsideAddress): WalletAddressRecord => ({
  address,
  code,
  date,
  confirmed: stage >= CONFIRMED,
  state: stage >= REGISTERED ? 'REGISTERED' : 'WAITING',
});

/** Idempotent: a phone that missed the answer sends the same address again. */
export function register(
  addresses: OutsideAddresses,
  userId: string,
  address: string,
  now: number,
): OutsideAddress {
  const own = addresses[userId];
  // The comparison is exact, so the same address in other letter case counts as another one.
  if (own?.address === address) return own;
  if (own) throw new Refusal(409, 'You have registered another address.');
  if (!isOutsideAddress(address)) throw new Refusal(400, 'This is no wallet address.');
  const made = newAddress(address, now);
  addresses[userId] = made;
  return made;
}

export function reset(addresses: OutsideAddresses, userId: string): void {
  // Without an address nothing is refused and the `delete` has no effect, so a repeated reset
  // succeeds too.
  const own = addresses[userId];
  if (own && own.stage >= REGISTERED) {
    throw new Refusal(409, 'The address is registered and can no longer be reset.');
  }
  delete addresses[userId];
}

/** Jobs only run when a request comes in. After a longer pause an address goes through several stages. */
function advance(own: OutsideAddress, now: number): void {
  // With a duration of 30 s and 95 s gone by, this gives 3 stages. It is at least 1 because a job
  // can also be carried out before it is due.
  const stages = Math.max(1, Math.floor((now - own.since) / JOB_DURATION_MS));
  own.stage = Math.min(own.stage + stages, OPEN);
  // Adding whole durations keeps the rest: after those 95 s `since` lies at 90 s, and 5 s already
  // count for what follows. The cap at `now` keeps `since` out of the future when a job ran early.
  own.since = Math.min(own.since + stages * JOB_DURATION_MS, now);
}

export const addressJobs = ({ addresses }: { addresses: OutsideAddresses }): Job[] =>
  Object.entries(addresses)
    .filter(([, own]) => !isOpen(own))
    .map(([userId, { since }]) => ({
      name: `address of ${userId}`,
      due: since + JOB_DURATION_MS,
      run(state, now) {
        // Looked up again by user, since the address may have been reset after the job was listed.
        const own = state.addresses[userId];
        if (own) advance(own, now);
      },
    }));
