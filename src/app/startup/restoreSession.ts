import type { UserRecord } from '@/api/contract/records';
import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll } from '@/database/realmStore';
import { checkUserRecord } from '@/helpers/checkUserRecord';
import { fetchDateTimeSync } from '@/helpers/clockCheck';
import type { AppDispatch } from '@/store';
import { accountActions, splashActions } from '@/store/actionCreators';
import { hasOwner } from './prepareNext';

export type Restored = 'clockIsWrong' | 'signIn' | 'signedIn' | 'emailIsMissing';

function readUser(text: string | undefined): UserRecord | undefined {
  try {
    const user: unknown = JSON.parse(text ?? 'null');
    return typeof user === 'object' && user !== null ? (user as UserRecord) : undefined;
  } catch {
    // A damaged record must not keep the app from ever starting again.
    return undefined;
  }
}

/** Takes up the stored session, if there is one and the phone's clock can be trusted. */
export async function restoreSession(dispatch: AppDispatch): Promise<Restored> {
  // The check's success means that the clock is wrong.
  if ((await fetchDateTimeSync(STORAGE_KEYS.SERVER_CLOCK_KEY))?.success) return 'clockIsWrong';

  // Opening the database takes a while, and a new phone has nobody in it.
  const stored = (await hasOwner()) && (await realmGetAll(SCHEMA_NAMES_DEFAULT.USER_SCHEMA));
  const user = stored ? readUser(stored[0]?.data) : undefined;
  if (!user) {
    dispatch(splashActions.updateSplash({ isSplash: false, isAuth: true }));
    return 'signIn';
  }

  dispatch(accountActions.updateAccount(user));
  await checkUserRecord(user, 'start');
  if (!user.email) return 'emailIsMissing';
  dispatch(splashActions.updateSplash({ isSplash: false, isAuth: false }));
  return 'signedIn';
}
