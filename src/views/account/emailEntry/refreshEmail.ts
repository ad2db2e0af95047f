import type { UserRecord } from '@/api/contract/records';
import { logFailure } from '@/helpers/logFailure';
import type { AppDispatch } from '@/store';

/**
 * Fetches the user's e-mail address. If the answer to the right code was lost, the service has one that the
 * phone doesn't know of yet. Never rejects.
 */
export async function refreshEmail(
  dispatch: AppDispatch,
  account: Partial<UserRecord>,
): Promise<void> {
  try {
    const { refreshProfile } = await import('@/store/user/profile');
    await refreshProfile(dispatch, account, undefined);
  } catch (error) {
    logFailure('refreshing the e-mail address', error);
  }
}
