import type { InvitedEntry } from '@/api/contract/records';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll, realmUpsert, type UserSchemaNames } from '@/database';
import { keyValueStore } from '@/helpers/keyValueStore';

type List = readonly InvitedEntry[];

function listIn(text = ''): List | undefined {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? list : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The list to show. Until the user has refreshed it, that is the one on this phone; after that it is the
 * service's last answer, which is stored here. Gives nothing when there is neither.
 */
export async function latestList(
  schema: NonNullable<UserSchemaNames['INVITED_LIST_SCHEMA']>,
  answer: List | undefined,
): Promise<List | undefined> {
  const wasRefreshed = await keyValueStore.get(STORAGE_KEYS.LAST_INVITED_LIST_RELOAD);
  const [row] = (await realmGetAll(schema)) ?? [];
  const stored = listIn(row?.data);
  if (!answer || (stored && !wasRefreshed)) return stored;
  await realmUpsert(schema, { id: 1, data: JSON.stringify(answer) });
  return answer;
}
