import { randomBytes } from 'node:crypto';
import type { UserRecord } from '@/api/contract/records';

export interface Session {
  token: string;
  started: number;
}

/** A code that proves who reads the messages sent to an address. */
export interface SentCode {
  text: string;
  to: string;
  sent: number;
  /** The code has set a password already. It can't set another one. */
  used?: boolean;
}

export type CodePurpose = 'email' | 'password';

export interface Account {
  /** What the app gets to know of the user when they sign in. */
  user: Omit<UserRecord, 'token' | 'score'> & { created: number };
  passwordHash: string;
  /** A user has one session at a time. */
  session?: Session;
  codes?: Partial<Record<CodePurpose, SentCode>>;
  /** The number that the user has confirmed, or is about to. One number belongs to one account. */
  phone?: { number: string; isConfirmed: boolean };
  /** The ID of the user who invited this one. */
  witness?: string;
  /** The user has had the reward for five verified friends, which nobody gets twice. */
  hasFriendsReward?: boolean;
  /** When this user stops, or has stopped, earning coin for the witness. */
  earnsUntil?: number;
  /** Signing in is refused until the profile is complete. */
  mustComplete?: boolean;
}

export type Accounts = Record<string, Account>;

/** Capitals don't count in an ID: `Alice` and `alice` are one user. */
export const accountId = (typed: string): string => typed.toLowerCase();

export function findAccount(accounts: Accounts, userId: string): Account | undefined {
  const id = accountId(userId);
  return Object.hasOwn(accounts, id) ? accounts[id] : undefined;
}

export function startSession(account: Account, now: number): Session {
  account.session = { token: randomBytes(32).toString('hex'), started: now };
  return account.session;
}

export const userRecord = ({ user }: Account, { token }: Session): UserRecord => ({
  ...user,
  email: user.email ?? null,
  token,
});
