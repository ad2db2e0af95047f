import { randomBytes } from 'node:crypto';
import type { WalletAddressRecord } from '@/api/contract/tokenizingRoutes';
import { isOutsideAddress } from '@/rules/walletAddress';
import { Refusal } from '../server/refusal';
import { WORK_MS, type Work } from '../server/work';

/** What an address goes through, one after the other. */
const STAGES = ['waiting', 'confirmed', 'registered', 'open'] as const;
const OPEN = STAGES.indexOf('open');
const CONFIRMED = STAGES.indexOf('confirmed');
const REGISTERED = STAGES.indexOf('registered');

interface OutsideAddress {
  address: string;
  code: string;
  date: number;
  /** The number of its stage, and when that began. */
  stage: number;
  since: number;
}

/** The outside address of each user who has one. */
export type OutsideAddresses = Record<string, OutsideAddress>;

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

export const recordOf = ({ address, code, date, stage }: OutsideAddress): WalletAddressRecord => ({
  address,
  code,
  date,
  confirmed: stage >= CONFIRMED,
  state: stage >= REGISTERED ? 'REGISTERED' : 'WAITING',
});

/** A phone that missed the answer sends the same address again. */
export function register(
  addresses: OutsideAddresses,
  userId: string,
  address: string,
  now: number,
): OutsideAddress {
  const own = addresses[userId];
  if (own?.address === address) return own;
  if (own) throw new Refusal(409, 'You have registered another address.');
  if (!isOutsideAddress(address)) throw new Refusal(400, 'This is no wallet address.');
  const made = newAddress(address, now);
  addresses[userId] = made;
  return made;
}

export function reset(addresses: OutsideAddresses, userId: string): void {
  const own = addresses[userId];
  if (own && own.stage >= REGISTERED) {
    throw new Refusal(409, 'The address is registered and can no longer be reset.');
  }
  delete addresses[userId];
}

/** Nobody may have asked for several minutes: an address then goes through several stages at once. */
function moveOn(own: OutsideAddress, now: number): void {
  const stages = Math.max(1, Math.floor((now - own.since) / WORK_MS));
  own.stage = Math.min(own.stage + stages, OPEN);
  own.since = Math.min(own.since + stages * WORK_MS, now);
}

export const addressWork = ({ addresses }: { addresses: OutsideAddresses }): Work[] =>
  Object.values(addresses)
    .filter((own) => !isOpen(own))
    .map((own) => ({ since: own.since, carryOut: (now) => moveOn(own, now) }));
