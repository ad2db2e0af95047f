import { randomBytes } from 'node:crypto';
import type { UserRecord } from '@/api/contract/records';

export interface Session {
  token: string;
  started: number;
}

/** A code that proves whose address a mail reached. */
export interface MailedCode {
  text: string;
  email: string;
  sent: number;
  /** How often something else was typed in its place. */
  wrong: number;
}

export type CodePurpose = 'email' | 'password';

export interface Account {
  /** What the user may know of themselves; the token joins it in an answer. */
  user: Omit<UserRecord, 'token' | 'score'> & { created: number };
  passwordHash: string;
  /** A new session takes the place of the one before. */
  session?: Session;
  codes?: Partial<Record<CodePurpose, MailedCode>>;
  /** Whose invitation the user followed. */
  witness?: string;
  /** When the user stops earning coin for the witness. */
  earnsUntil?: number;
  /** Signing in is refused until the profile is complete. */
  mustComplete?: boolean;
}

export type Accounts = Record<string, Account>;

/** An ID is the same in capitals and small letters, so that no two users can be mistaken. */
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
