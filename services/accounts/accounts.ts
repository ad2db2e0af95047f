import { randomBytes } from 'node:crypto';
import type { UserRecord } from '@/api/contract/records';
import type { Account, Accounts, Session } from '../state';

/** Capitals don't count in an ID: `Alice` and `alice` are one user. */
export const accountId = (typed: string): string => typed.toLowerCase();

export function findAccount(accounts: Accounts, userId: string): Account | undefined {
  const id = accountId(userId);
  return Object.hasOwn(accounts, id) ? accounts[id] : undefined;
}

export function startSession(account: Account, passwordTyped?: number): Session {
  account.session = { token: randomBytes(32).toString('hex'), passwordTyped };
  return account.session;
}

export const userRecord = ({ user }: Account, { token }: Session): UserRecord => ({
  ...user,
  email: user.email ?? null,
  token,
});
