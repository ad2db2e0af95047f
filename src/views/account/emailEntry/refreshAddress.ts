import type { UserRecord } from '@/api/contract/records';
import { logFailure } from '@/helpers/logFailure';
import type { AppDispatch } from '@/store';

/**
 * Fetches the user's address from the service. It may have one already: the phone doesn't know of
 * it if the answer to the right code was lost. Never rejects.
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
