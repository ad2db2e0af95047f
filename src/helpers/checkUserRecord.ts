import type { UserRecord } from '@/api/contract/records';

/** Whether a user's record can serve as a session; it steers nothing, but the log tells. */
export async function checkUserRecord(
  userRecord: Partial<UserRecord> | null | undefined,
  label = '',
): Promise<{ message: string; success: false } | undefined> {
  if (label) console.log('[session] checking the user record:', label);
  return userRecord?.token
    ? undefined
    : { message: 'The user record has no token', success: false };
}
