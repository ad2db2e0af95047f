import type { UserRecord } from '@/api/contract/records';

/**
 * Whether the user's private key signs nobody in: the password was reset since it was made, and somebody else may
 * have it. New keys sign the user in again.
 */
export const areKeysLocked = ({
  publicKey,
  lockedKey,
}: Partial<Pick<UserRecord, 'publicKey' | 'lockedKey'>>): boolean =>
  lockedKey !== undefined && lockedKey === publicKey;
