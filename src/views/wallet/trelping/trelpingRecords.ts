import type { TrelpingState } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import { type TrelpingSchema, updateLatestTrelpingRecord } from '@/api/historySync';
import { trelpingApi } from '@/api/trelpingApi';
import { DEFAULT_LIMIT } from '@/config/generalConstants';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { DONE_MARK } from '@/config/textConstants';
import {
  realmGetAll,
  realmGetLast,
  realmGetMaxId,
  realmGetPage,
  realmUpsert,
  realmUpsertMany,
} from '@/database/realmStore';
import type { TrelpingRecord } from '@/database/userSchemas';
import { getItem, setItem } from '@/helpers/storage/storageService';
import { TRELPING_DOWNLOAD } from '@/rules/trelping';

/** The user's Trelpings on this phone. Their ids run from 1, which is the oldest. */

const { TRELPING_LIST_LOADED } = STORAGE_KEYS;

const isEmpty = async (schema: TrelpingSchema) => (await realmGetMaxId(schema)) === undefined;

/** The list is downloaded once. After that, the phone only asks for the newest one, unless it has missed some. */
const isLoaded = async (schema: TrelpingSchema) =>
  !(await isEmpty(schema)) || Boolean(await getItem(TRELPING_LIST_LOADED));

async function storeNewest(schema: TrelpingSchema, trelping: Partial<TrelpingState> | undefined) {
  if (trelping && (await isEmpty(schema))) await realmUpsert(schema, { ...trelping, id: 1 });
  else await updateLatestTrelpingRecord(trelping, schema);
}

/** Whether others were requested on another phone since, or one has ended of which this phone knows only the start. */
async function hasMissedSome(schema: TrelpingSchema): Promise<boolean> {
  const { data: newestFirst = [] } = (await realmGetPage(schema, 0, TRELPING_DOWNLOAD)) ?? {};
  return newestFirst.some(({ munber, endTimestamp }, at) => {
    const next = newestFirst[at - 1];
    if (!next) return false;
    return !endTimestamp || Boolean(next.munber && munber && next.munber - munber > 1);
  });
}

async function downloadList(session: SessionFields, schema: TrelpingSchema) {
  const oldestFirst = [...(await trelpingApi.list(session))].sort(
    (one, other) => one.createdTimestamp - other.createdTimestamp,
  );
  // Those that are too old for the download keep their place before it.
  const first = oldestFirst[0]?.munber ?? 0;
  const older = ((await realmGetAll(schema)) ?? []).filter(({ munber }) => (munber ?? 0) < first);
  const records = oldestFirst.map((trelping, at) => ({ ...trelping, id: older.length + at + 1 }));
  const stored = await realmUpsertMany(records, schema);
  if (stored?.length === records.length) await setItem(TRELPING_LIST_LOADED, DONE_MARK);
}

/** Brings the phone up to date. Rejects when the service refuses or doesn't answer. */
export async function syncTrelpingList(
  session: SessionFields,
  schema: TrelpingSchema,
): Promise<void> {
  if (await isLoaded(schema)) {
    await storeNewest(schema, await trelpingApi.newest(session));
    if (!(await hasMissedSome(schema))) return;
  }
  await downloadList(session, schema);
}

/**
 * Requests a Trelping. This is idempotent: while one is under way, the service answers with that one.
 */
export async function requestTrelping(
  session: SessionFields,
  schema: TrelpingSchema,
): Promise<void> {
  const asked = await trelpingApi.request(session);
  // The list that has yet to be downloaded will have it too.
  if (await isLoaded(schema)) await storeNewest(schema, asked);
}

export interface TrelpingPage {
  /** From 1. */
  page: number;
  rows: TrelpingRecord[];
  pageCount: number;
  /** Decides when the user can ask for the next one, whichever page is open. */
  newest: TrelpingRecord | undefined;
}

export async function loadTrelpingPage(
  schema: TrelpingSchema | undefined,
  page: number,
): Promise<TrelpingPage> {
  const end = page * DEFAULT_LIMIT;
  const newest = await realmGetLast(schema);
  const { data = [], length = 0 } = (await realmGetPage(schema, end - DEFAULT_LIMIT, end)) ?? {};
  return { page, rows: data, pageCount: Math.ceil(length / DEFAULT_LIMIT), newest };
}
