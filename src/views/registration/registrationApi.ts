import { accepted } from '@/api/accepted';
import type { UserRecord } from '@/api/contract/records';
import type { BodyOf } from '@/api/contract/route';
import { signInRoutes } from '@/api/contract/signInRoutes';
import { post } from '@/api/http';
import { MAIN_API_URL } from '@/config/appConfig';
import { realmUpsert } from '@/database/realmStore';
import type { RecordSchema } from '@/database/userTables';
import type { KeyPair } from '@/helpers/keyPairs';
import { forgetKeptKeyPair } from '@/helpers/registrationKeys';
import { setItem } from '@/helpers/storageService';
import { saveKeyFile } from '@/views/signin/service/keyFile';

/** All that the service knows of a user who completes the profile. */
export type ProfileCompletionRequest = BodyOf<typeof signInRoutes.completeProfile>;

/** Whether the ID is taken stands in the answer's `used`. */
export const checkUserId = async (userId: string) =>
  accepted(await post(MAIN_API_URL, signInRoutes.checkUserId, { userId }));

/** Whether somebody with that ID can have invited the user. */
export const checkWitness = async (userId: string) =>
  accepted(await post(MAIN_API_URL, signInRoutes.checkWitness, { userId }));

export const register = (body: ProfileCompletionRequest) =>
  post(MAIN_API_URL, signInRoutes.completeProfile, body);

/**
 * Stores a new account on this phone, its keys before all else. Rejects when an entry can't be
 * written; what stands before it is stored then, and the kept key pair stays for the next sign-in.
 */
export async function saveRegisteredUser(
  user: UserRecord,
  { publicKey, privateKey }: KeyPair,
  userSchemaName: RecordSchema | undefined,
  privateKeyEntry: string | undefined,
  markEntry: string | undefined,
): Promise<void> {
  if (!userSchemaName || !privateKeyEntry || !markEntry) return;
  const { userId } = user;
  const isFiled = await saveKeyFile({ account: userId, publicKey, privateKey });
  await setItem(privateKeyEntry, privateKey);
  await realmUpsert(userSchemaName, { id: 1, data: JSON.stringify(user) });
  await setItem(markEntry, 'true');
  if (isFiled) await forgetKeptKeyPair(userId);
}
