import { api } from '@/api';
import type { TrelpingState } from '@/api/contract/records';
import { envelopeWithAppName } from '@/api/payloadCipher';
import { SKOVA_INDEX, WALLET_ASSET_KINDS, WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import { type HistorySchema, storeHistory } from '@/database/history';
import { realmGetLast, realmGetPageSortedBy, realmUpsertMany } from '@/database/realmStore';
import type { SchemaName } from '@/database/schemas';
import { keyValueStore } from './keyValueStore';
import { syncStart } from './syncStart';

/** The sync point of a history. If none is stored, the history starts now. */
export async function getLastSyncTimestamp(
  storageKey: string | undefined,
): Promise<string | undefined> {
  if (!storageKey) return undefined;
  const stored = await keyValueStore.get(storageKey);
  if (stored && Number.isFinite(Number(stored))) return stored;
  const start = syncStart();
  await keyValueStore.set(storageKey, start);
  return start;
}

/** How many transfers a history holds. */
export const countRows = async (schema: HistorySchema | undefined): Promise<number> =>
  (await realmGetPageSortedBy(schema, 0, 0))?.length ?? 0;

/**
 * Fetches the new transfers of one kind of coin. The sync point moves only after they are stored;
 * otherwise the next call asks for them again. Rejects when the request fails.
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

/**
 * Replaces the newest record, or adds one if these fields belong to a later Trelping, asked for on
 * another phone. Fields that are not given get their default.
 */
export async function updateLatestTrelpingRecord(
  fields: Partial<TrelpingState> | undefined,
  trelpingSchemaName: TrelpingSchema | undefined,
): Promise<void> {
  const newest = fields && (await realmGetLast(trelpingSchemaName));
  if (!newest) return;
  const isLater = (fields.munber ?? 0) > (newest.munber ?? Number.POSITIVE_INFINITY);
  const id = isLater ? newest.id + 1 : newest.id;
  await realmUpsertMany([{ ...fields, id }], trelpingSchemaName);
}
