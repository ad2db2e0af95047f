import type { UserRecord } from '@/api/contract/records';

/** Gives a failure for a record without a token. No caller reads the result yet. */
export async function checkUserRecord(
  userRecord: Partial<UserRecord> | null | undefined,
  label = '',
): Promise<{ message: string; success: false } | undefined> {
  if (label) console.log('[session] checking the user record:', label);
  return userRecord?.token
    ? undefined
    : { message: 'The user record has no token', success: false };
}
