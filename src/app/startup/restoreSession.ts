import type { UserRecord } from '@/api/contract/records';
import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { isDatabaseOpening } from '@/database/connection';
import { realmGetAll } from '@/database/realmStore';
import { moveUserTables } from '@/database/userTables';
import { withTimeout } from '@/helpers/time/timeout';
import { checkUserRecord } from '@/helpers/user/checkUserRecord';
import type { AppDispatch } from '@/store';
import { accountActions, splashActions } from '@/store/actionCreators';
import { hasSignedInBefore } from './preloadNextScreen';

/**
 * How long to wait for a database that may never open. After that the user gets the sign-in page, unless the
 * database is still being migrated or loading its engine.
 */
const TIMEOUT_MS = 15_000;

type Restored = 'signIn' | 'signedIn' | 'emailIsMissing';

function readUser(text: string | undefined): UserRecord | undefined {
  try {
    const user: unknown = JSON.parse(text ?? 'null');
    return typeof user === 'object' && user !== null ? (user as UserRecord) : undefined;
  } catch {
    // With a damaged record the user has to sign in again, but the app starts.
    return undefined;
  }
}

async function storedUser(): Promise<UserRecord | undefined> {
  // On a new phone this saves opening the database, which takes a while.
  if (!(await hasSignedInBefore())) return undefined;
  const reading = realmGetAll(SCHEMA_NAMES_DEFAULT.USER_SCHEMA);
  const rows = await withTimeout(reading, TIMEOUT_MS).catch(() =>
    isDatabaseOpening() ? reading : null,
  );
  return readUser(rows?.[0]?.data);
}

/** Signs the stored user in again. */
export async function restoreSession(dispatch: AppDispatch): Promise<Restored> {
  const user = await storedUser();
  if (!user) {
    dispatch(splashActions.updateSplash({ isSplash: false, isAuth: true }));
    return 'signIn';
  }

  // When the user becomes verified, the record and the tables change one after the other, and the app may
  // have been closed in between. The screens' reads wait for this call, so the start doesn't have to.
  moveUserTables(user.isNonKycUser === true);
  dispatch(accountActions.updateAccount(user));
  await checkUserRecord(user, 'start');
  if (!user.email) return 'emailIsMissing';
  dispatch(splashActions.updateSplash({ isSplash: false, isAuth: false }));
  return 'signedIn';
}
