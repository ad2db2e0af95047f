import { cancelPendingRequests } from '@/api/http';
import { initialSyncPoint } from '@/api/initialSyncPoint';
import { STORAGE_KEYS, SYNC_POINT_KEYS, USER_OWNED_KEYS } from '@/config/storageKeys';
import { emptyTables, moveUserTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import type { AppDispatch } from '@/store';
import { accountActions } from '@/store/actionCreators';

const { LOCAL_DATA_OWNER } = STORAGE_KEYS;

/** Removes the last user from the store and from the key-value storage. The tables are empty already. */
async function removeLastUser(dispatch: AppDispatch): Promise<void> {
  dispatch(accountActions.removeAccount());
  await keyValueStore.removeMany(USER_OWNED_KEYS);
}

/**
 * Removes everything of a user whose account no longer exists; only the key file stays. If that fails, the
 * next sign-in does it.
 */
export async function removeLocalData(dispatch: AppDispatch): Promise<void> {
  cancelPendingRequests();
  try {
    await keyValueStore.remove(LOCAL_DATA_OWNER);
    await emptyTables();
  } finally {
    await removeLastUser(dispatch);
  }
}

/**
 * Call this before storing anything of a user who signs in. It removes everything that another user
 * has left on this phone, and rejects if it can't, so that the new user never sees it.
 */
export async function claimLocalData(
  dispatch: AppDispatch,
  userId: string,
  isNonKycUser: boolean | undefined,
): Promise<void> {
  const owner = await keyValueStore.get(LOCAL_DATA_OWNER);
  if (owner === userId) {
    // The user may have been verified since: the two kinds of user have different tables.
    await moveUserTables(isNonKycUser === true);
    return;
  }

  cancelPendingRequests();
  // If the removal breaks off half-way, there is no owner, and the next sign-in removes the rest.
  await keyValueStore.remove(LOCAL_DATA_OWNER);
  if (!(await emptyTables())) {
    // Nothing was removed yet, so everything still belongs to the last user.
    if (owner) await keyValueStore.set(LOCAL_DATA_OWNER, owner);
    throw new Error('The last user’s data could not be removed');
  }
  await removeLastUser(dispatch);

  const start = initialSyncPoint();
  await Promise.all(SYNC_POINT_KEYS.map((key) => keyValueStore.set(key, start)));
  await keyValueStore.set(LOCAL_DATA_OWNER, userId);
}
