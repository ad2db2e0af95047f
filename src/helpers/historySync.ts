import { api } from '@/api';
import type { TrelpingState } from '@/api/contract/records';
import { envelopeWithAppName } from '@/api/payloadCipher';
import { SKOVA_INDEX, WALLET_ASSET_KINDS, WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import { type HistorySchema, storeHistory } from '@/database/history';
import { realmGetLast, realmGetPageSortedBy, realmUpsertMany } from '@/database/realmStore';
import type { SchemaName } from '@/database/schemas';
import { keyValueStore } from './keyValueStore';

/** When the newest row on this phone was made, in ms; from now on where nothing is known. */
export async function getLastSyncTimestamp(
  storageKey: string | undefined,
): Promise<string | undefined> {
  if (!storageKey) return undefined;
  const stored = await keyValueStore.get(storageKey);
  if (stored && Number.isFinite(Number(stored))) return stored;
  const now = String(Date.now());
  await keyValueStore.set(storageKey, now);
  return now;
}

/** How many transfers a history holds. */
export const countRows = async (schema: HistorySchema | undefined): Promise<number> =>
  (await realmGetPageSortedBy(schema, 0, 0))?.length ?? 0;

/**
 * Fetches what is new in one kind's history. The sync point moves on only once the rows are stored,
 * so that none is lost. Rejects when the request fails.
 */
export async function syncHistory(
  kindId: number,
  userId: string,
  token: string,
  historySchemaNames: readonly (HistorySchema | undefined)[],
): Promise<void> {
  const key = WALLET_SYNC_KEYS[kindId];
  const kind = WALLET_ASSET_KINDS[kindId];
  if (!key || !kind) return;

  const body = { userId, token, timestamp: Number(await getLastSyncTimestamp(key)) };
  const { data: answer } = await api.syncHistoryByKind(
    kind.name,
    kindId === SKOVA_INDEX ? body : await envelopeWithAppName(body),
  );
  if (!answer.success) return;
  const rows = Array.isArray(answer.data) ? answer.data : answer.data.rows;
  const newest = rows[0];
  if (newest && (await storeHistory(historySchemaNames[kindId], rows, kind.name))) {
    await keyValueStore.set(key, String(newest.created));
  }
}

export type TrelpingSchema = Extract<SchemaName, `TRELPING_SCHEMA_NEW${string}`>;

/** Writes the newest record anew: a field that is not given takes its default. */
export async function updateLatestTrelpingRecord(
  fields: Partial<TrelpingState> | undefined,
  trelpingSchemaName: TrelpingSchema | undefined,
): Promise<void> {
  const newest = fields && (await realmGetLast(trelpingSchemaName));
  if (newest) await realmUpsertMany([{ ...fields, id: newest.id }], trelpingSchemaName);
}
