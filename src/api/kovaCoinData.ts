import { api } from '@/api';
import type { mainRoutes } from '@/api/contract/accountRoutes';
import type { AnswerOf } from '@/api/contract/route';
import { DONE_MARK } from '@/config/textConstants';
import { realmGetAll, realmUpsert } from '@/database/realmStore';
import type { RecordSchema } from '@/database/userTables';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';

type CoinDataAnswer = AnswerOf<typeof mainRoutes.coinData>;

function parsed(text: string): CoinDataAnswer | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

async function cached(flagKey: string, schemaName: RecordSchema | undefined) {
  const [stored] = (await realmGetAll(schemaName)) ?? [];
  return stored && (await keyValueStore.get(flagKey)) ? parsed(stored.data) : null;
}

/**
 * The data from which the user's hourly earnings are computed. It is fetched once and then read
 * from the phone. Gives null when it is not stored and can't be fetched.
 */
export async function getKovaCoinData(
  userId: string,
  token: string,
  flagKey: string,
  schemaName: RecordSchema | undefined,
): Promise<CoinDataAnswer | null> {
  try {
    const known = await cached(flagKey, schemaName);
    if (known) return known;
    const { data: answer } = await api.fetchKovaCoinData(userId, token);
    if (!answer.success) return null;
    await realmUpsert(schemaName, { id: 1, data: JSON.stringify(answer) });
    await keyValueStore.set(flagKey, DONE_MARK);
    return answer;
  } catch (error) {
    logFailure('fetching the coin data', error);
    return null;
  }
}
