import { forgetPendingRequests } from '@/api/http';
import { STORAGE_KEYS, SYNC_POINT_KEYS, USER_OWNED_KEYS } from '@/config/storageKeys';
import { emptyTables, moveUserTables } from '@/database/userTables';
import type { AppDispatch } from '@/store';
import { accountActions } from '@/store/actionCreators';
import { keyValueStore } from './keyValueStore';

const { LOCAL_DATA_OWNER } = STORAGE_KEYS;

/**
 * Makes this phone's data that of the user who signs in, before anything of theirs is stored: all
 * that another user left goes. Rejects when it can't, for then nobody else may see it.
 */
export async function claimLocalData(
  dispatch: AppDispatch,
  userId: string,
  isNonKycUser: boolean | undefined,
): Promise<void> {
  const owner = await keyValueStore.get(LOCAL_DATA_OWNER);
  if (owner === userId) {
    // Both kinds of user have tables of their own, but the same sync points.
    await moveUserTables(isNonKycUser === true);
    return;
  }

  forgetPendingRequests();
  // Nobody owns what is half removed: should this break off, the next sign-in does it again.
  await keyValueStore.remove(LOCAL_DATA_OWNER);
  if (!(await emptyTables())) {
    // The tables are as they were, so the last user keeps all of it, the private key too.
    if (owner) await keyValueStore.set(LOCAL_DATA_OWNER, owner);
    throw new Error('The last user’s data could not be removed');
  }
  dispatch(accountActions.removeAccount());
  await keyValueStore.removeMany(USER_OWNED_KEYS);

  const now = String(Date.now());
  await Promise.all(SYNC_POINT_KEYS.map((key) => keyValueStore.set(key, now)));
  await keyValueStore.set(LOCAL_DATA_OWNER, userId);
}
