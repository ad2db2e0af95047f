import type { HistoryRow, TrelpingState } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import { fetchHistory, fetchLbKovaHistory } from '@/api/historyApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { WALLET_ASSET_KINDS, WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import { type HistorySchema, replaceHistory, storeHistory } from '@/database/history';
import { realmGetLast, realmGetPageSortedBy, realmUpsertMany } from '@/database/realmStore';
import type { SchemaName } from '@/database/schemas';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { serviceNow } from '@/helpers/time/serviceClock';
import { initialSyncPoint } from './initialSyncPoint';

/** The sync point of a history. If none is stored, the history starts now. */
export async function getLastSyncTimestamp(
  storageKey: string | undefined,
): Promise<string | undefined> {
  if (!storageKey) return undefined;
  const stored = await keyValueStore.get(storageKey);
  if (stored && Number.isFinite(Number(stored))) return stored;
  const start = initialSyncPoint();
  await keyValueStore.set(storageKey, start);
  return start;
}

/** At the start of the app, 0 would count as no sync point. */
const BEGINNING = 1;

/**
 * The sync point from which a history is fetched. One in the future was made while the phone's clock was wrong,
 * and would hide all payments until then. So the history goes on from its newest row. Without one, nobody knows
 * since when payments are missing, and it is fetched from its beginning.
 */
async function syncPoint(key: string, schema: HistorySchema | undefined): Promise<number> {
  const stored = Number(await getLastSyncTimestamp(key));
  if (!schema || stored <= serviceNow()) return stored;
  const newest = (await realmGetPageSortedBy(schema, 0, 1))?.data[0];
  const point = newest?.created ?? BEGINNING;
  await keyValueStore.set(key, String(point));
  return point;
}

/** How many transfers a history holds. */
export const countRows = async (schema: HistorySchema | undefined): Promise<number> =>
  (await realmGetPageSortedBy(schema, 0, 0))?.length ?? 0;

type HistorySchemas = readonly (HistorySchema | undefined)[];

/**
 * Stores the rows of an answer, the newest first. The sync point moves only after that: if storing them
 * fails, which rejects, the next sync fetches them again.
 */
async function storeRows(
  store: typeof storeHistory,
  key: string,
  schema: HistorySchema | undefined,
  rows: readonly HistoryRow[],
): Promise<void> {
  if (!(await store(schema, rows, 'history'))) {
    throw new Error('The history could not be stored');
  }
  // A whole history without rows is known to be empty from its beginning.
  const point = rows[0]?.created ?? (store === replaceHistory ? BEGINNING : undefined);
  if (point) await keyValueStore.set(key, String(point));
}

const storeRowsOfKind =
  (store: typeof storeHistory) =>
  async (kindId: number, schemas: HistorySchemas, rows: readonly HistoryRow[]): Promise<void> => {
    const key = WALLET_SYNC_KEYS[kindId];
    if (key) await storeRows(store, key, schemas[kindId], rows);
  };

/** Adds new rows to a history. */
export const addToHistory = storeRowsOfKind(storeHistory);
/** Stores a whole history in place of what the phone has. */
export const replaceWholeHistory = storeRowsOfKind(replaceHistory);

/**
 * Fetches the new transfers of one kind of coin, and tells whether there were any. Rejects when the
 * request fails, or when the phone can't store them.
 */
export async function syncHistory(
  kindId: number,
  userId: string,
  token: string,
  historySchemaNames: HistorySchemas,
): Promise<boolean> {
  const key = WALLET_SYNC_KEYS[kindId];
  const kind = WALLET_ASSET_KINDS[kindId];
  if (!key || !kind) return false;
  const timestamp = await syncPoint(key, historySchemaNames[kindId]);
  const rows = await fetchHistory(kind.name, { userId, token }, timestamp);
  await addToHistory(kindId, historySchemaNames, rows);
  return rows.length > 0;
}

/** The same for lbKova, which pays for premium land and is no kind of the wallet. */
export async function syncLbKovaHistory(
  session: SessionFields,
  schema: HistorySchema | undefined,
): Promise<boolean> {
  const key = STORAGE_KEYS.LBKOVA_HISTORY_SYNC_POINT;
  const rows = await fetchLbKovaHistory(session, await syncPoint(key, schema));
  await storeRows(storeHistory, key, schema, rows);
  return rows.length > 0;
}

export type TrelpingSchema = Extract<SchemaName, `TRELPING_SCHEMA_NEW${string}`>;

/**
 * Replaces the newest record, or adds one if these fields belong to a later Trelping, requested on another
 * phone. Fields that are not given get their default. A stale answer, about an earlier Trelping, changes
 * nothing.
 */
export async function updateLatestTrelpingRecord(
  fields: Partial<TrelpingState> | undefined,
  trelpingSchemaName: TrelpingSchema | undefined,
): Promise<void> {
  const newest = fields && (await realmGetLast(trelpingSchemaName));
  if (!newest) return;
  const lead = fields.munber && newest.munber ? fields.munber - newest.munber : 0;
  if (lead < 0) return;
  const id = lead > 0 ? newest.id + 1 : newest.id;
  await realmUpsertMany([{ ...fields, id }], trelpingSchemaName);
}
