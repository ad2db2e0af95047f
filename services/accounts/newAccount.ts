import type { UserRecord } from '@/api/contract/records';
import { validatePassword } from '@/rules/passwordRules';
import { isValidUserIdFormat } from '@/rules/userIdRules';
import { setWitness } from '../referral/witness';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { Account, Accounts } from '../state';
import { ISSUERS } from '../wallet/ledger';
import { accountId, startSession, userRecord } from './accounts';
import { checkOneTimeValue } from './authentication';
import { isPublicKey } from './keys';
import { hashPassword } from './passwords';

interface Credentials {
  userId: string;
  publicKey: string;
  pass: string;
  otpKey: string;
}

export function checkNewPassword(password: string): void {
  if (validatePassword(password).length > 0) throw new Refusal(400, 'invvalid_pass');
}

/** Whether the ID is taken, or would pass for one of our own names in a history. Refuses a text that isn't allowed. */
export function isTaken(accounts: Accounts, userId: string): boolean {
  const error = isValidUserIdFormat(userId);
  if (error) throw new Refusal(400, error);
  const id = accountId(userId);
  // `in` also finds `constructor`, which every object has: no ID may be called like that.
  return id in accounts || ISSUERS.some((name) => accountId(name) === id);
}

/** Creates the account and signs its user in. */
export function openAccount(
  { body, state, now }: Pick<Call<Credentials>, 'body' | 'state' | 'now'>,
  profile: Pick<Account['user'], 'isNonKycUser'> & Partial<UserRecord>,
  witness?: string,
): UserRecord {
  const { userId, publicKey, pass, otpKey } = body;
  checkOneTimeValue({ now }, userId, otpKey);
  if (isTaken(state.accounts, userId)) throw new Refusal(409, 'ID_Duplicated');
  checkNewPassword(pass);
  if (!isPublicKey(publicKey)) throw new Refusal(400, 'generate_key_failed');

  const id = accountId(userId);
  const user = { ...profile, userId: id, publicKey, hasPassword: true, created: now };
  const account: Account = { user, passwordHash: hashPassword(pass) };
  setWitness(account, witness, now);
  state.accounts[id] = account;
  return userRecord(account, startSession(account, now));
}
