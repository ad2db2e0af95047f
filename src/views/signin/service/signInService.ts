import { fetchAttendanceScore } from '@/api/attendanceChecks';
import type { KeyFileRecord, UserRecord } from '@/api/contract/records';
import { CODE_KEYS_LOCKED, type SignInAnswer } from '@/api/contract/signInRoutes';
import { loginApi, type SignInCredentials } from '@/api/loginApi';
import { APP_VERSION } from '@/config/appConfig';
import { realmUpsert } from '@/database/realmStore';
import type { AttendanceSchema } from '@/database/storedAttendance';
import { readKeyFile } from '@/helpers/keys/keyFile';
import { storeMatchingPrivateKey } from '@/helpers/keys/privateKey';
import { logFailure } from '@/helpers/logFailure';
import { keyFilePath, pathExists } from '@/helpers/storage/fileSystem';
import { getKeys, setItem } from '@/helpers/storage/storageService';
import { getToken } from '@/helpers/user/pushToken';
import { i18n } from '@/locales/i18n';
import type { AppDispatch } from '@/store';
import { accountActions, splashActions } from '@/store/actionCreators';
import { claimLocalData } from '@/store/user/claimLocalData';
import { updateUser } from '@/store/user/storedUser';
import { failedSignIn, type SignInResult } from './signInResult';
import { userFlagDefaults } from './userFlagDefaults';

export type { SignInCredentials, SignInResult };

/**
 * Signs a user in and stores the session on this phone. Fields that the service leaves out are
 * taken from `previous`, if that is the same user. Never rejects.
 */
export async function signIn(
  dispatch: AppDispatch,
  credentials: SignInCredentials,
  previous: Partial<UserRecord> = {},
): Promise<SignInResult> {
  try {
    const answer = await loginApi(credentials);
    if (!answer.user || !answer.token) throw new Error('The answer holds no session');
    const known = previous.userId === credentials.userId ? previous : undefined;
    const user = await storeSession(dispatch, answer, known, credentials.privateKey);
    const { isNonKycUser } = answer;
    return { message: '', success: true, email: Boolean(user.email), isNonKycUser };
  } catch (error) {
    logFailure('signing in', error);
    return failedSignIn(error);
  }
}

async function storeSession(
  dispatch: AppDispatch,
  answer: SignInAnswer,
  known: Partial<UserRecord> | undefined,
  privateKey: string | undefined,
): Promise<UserRecord> {
  const { token, isNonKycUser, phoneAuth, verified, widgetCount } = answer;
  const user: UserRecord = { ...known, ...answer.user, token, isNonKycUser, phoneAuth };
  const { USER_SCHEMA, ATTENDANCE_SCHEMA } = userFlagDefaults(isNonKycUser);
  const { PASSWORD_SET_FLAG, HOME_WIDGET_COUNT } = getKeys(isNonKycUser);

  await claimLocalData(dispatch, user.userId, isNonKycUser);
  // The private key is stored first, since it can't be fetched again if something fails.
  await storeMatchingPrivateKey(user, known ? undefined : privateKey);
  await setItem(PASSWORD_SET_FLAG, user.hasPassword === true);
  if (!isNonKycUser) user.verified = verified;
  const stored = await realmUpsert(USER_SCHEMA, { id: 1, data: JSON.stringify(user) });
  if (!stored) throw new Error('The user could not be stored');
  await setItem(HOME_WIDGET_COUNT, widgetCount ?? 0);

  // `updateAccount` adds to the fields in the store, so a former user's are removed first.
  if (!known) dispatch(accountActions.removeAccount());
  dispatch(accountActions.updateAccount(user));
  if (!isNonKycUser) addScore(dispatch, user, ATTENDANCE_SCHEMA);
  return user;
}

/** The user is signed in by then, and doesn't wait for the attendance service. */
async function addScore(
  dispatch: AppDispatch,
  { userId, token }: UserRecord,
  attendanceSchemaName: AttendanceSchema,
): Promise<void> {
  const score = await fetchAttendanceScore(userId, token, attendanceSchemaName);
  if (score !== undefined) await updateUser(dispatch, userId, { score });
}

/**
 * Signs the last user in with their key file, so that they don't have to type anything. Opens the
 * app only if `isWanted` still says so. Rejects if the file can't be read. If the password was reset since, it
 * gives a text that tells the user why they have to type it.
 */
export async function signInFromKeyFile(
  dispatch: AppDispatch,
  last: Partial<UserRecord>,
  isWanted: () => boolean = () => true,
): Promise<string | undefined> {
  const { userId } = last;
  if (!userId || !(await pathExists(keyFilePath(userId)))) return undefined;
  const { account, privateKey }: Partial<KeyFileRecord> = JSON.parse(
    (await readKeyFile(userId)) ?? '',
  );
  if (!account || !privateKey) return undefined;

  const credentials = {
    userId: account,
    privateKey,
    fcmToken: await getToken(),
    appVersion: APP_VERSION,
  };
  if (!isWanted()) return undefined;
  const result = await signIn(dispatch, credentials, last);
  if (result.success && isWanted()) {
    dispatch(splashActions.updateSplash({ isSplash: false, isAuth: false }));
  }
  return !result.success && result.code === CODE_KEYS_LOCKED ? whyToType(last) : undefined;
}

function whyToType({ isNonKycUser }: Partial<UserRecord>): string {
  const typePassword = i18n.t('keys.typePassword');
  return isNonKycUser ? typePassword : `${typePassword}\n${i18n.t('keys.thenNewKeys')}`;
}
