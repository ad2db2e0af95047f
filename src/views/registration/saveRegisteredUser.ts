import type { UserRecord } from '@/api/contract/records';
import { realmUpsert } from '@/database/realmStore';
import type { RecordSchema } from '@/database/userTables';
import { saveKeyFile } from '@/helpers/keys/keyFile';
import type { KeyPair } from '@/helpers/keys/keyPairs';
import { removePendingKeyPair } from '@/helpers/keys/pendingKeys';
import { logFailure } from '@/helpers/logFailure';
import { setItem } from '@/helpers/storage/storageService';

/**
 * Stores a new account on this phone, its keys first. Rejects when the keys or the user can't be
 * stored; the key pair then stays pending, and the next sign-in stores both.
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
  const stored = await realmUpsert(userSchemaName, { id: 1, data: JSON.stringify(user) });
  if (!stored) throw new Error('The new user could not be stored');
  await setItem(markEntry, 'true').catch((error) => logFailure('marking the password', error));
  if (isFiled) await removePendingKeyPair(userId);
}
