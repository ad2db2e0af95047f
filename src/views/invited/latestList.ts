import type { InvitedEntry } from '@/api/contract/records';
import { realmGetAll, realmUpsert, type UserSchemaNames } from '@/database';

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
 * The list to show: the service's last answer, which is stored here, or until it comes the one on this
 * phone. Gives nothing when there is neither.
 */
export async function latestList(
  schema: NonNullable<UserSchemaNames['INVITED_LIST_SCHEMA']>,
  answer: List | undefined,
): Promise<List | undefined> {
  if (!answer) {
    const [row] = (await realmGetAll(schema)) ?? [];
    return listIn(row?.data);
  }
  await realmUpsert(schema, { id: 1, data: JSON.stringify(answer) });
  return answer;
}
