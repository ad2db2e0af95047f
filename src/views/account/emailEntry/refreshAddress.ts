import type { UserRecord } from '@/api/contract/records';
import { logFailure } from '@/helpers/logFailure';
import type { AppDispatch } from '@/store';

/**
 * Asks the service for the user's address: it may have one that this phone doesn't know of, when the
 * answer to a code was lost. Never rejects.
 */
export async function refreshAddress(
  dispatch: AppDispatch,
  account: Partial<UserRecord>,
): Promise<void> {
  try {
    const { refreshProfile } = await import('@/helpers/profile');
    await refreshProfile(dispatch, account, undefined);
  } catch (error) {
    logFailure('refreshing the address', error);
  }
}
