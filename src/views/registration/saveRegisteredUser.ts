import type { UserRecord } from '@/api/contract/records';
import { realmUpsert } from '@/database/realmStore';
import type { RecordSchema } from '@/database/userTables';
import { saveKeyFile } from '@/helpers/keyFile';
import type { KeyPair } from '@/helpers/keyPairs';
import { forgetKeptKeyPair } from '@/helpers/registrationKeys';
import { setItem } from '@/helpers/storageService';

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
