import type { SQLiteDatabase } from 'expo-sqlite';
import engineFile from 'expo-sqlite/web/wa-sqlite/wa-sqlite.wasm';
import { type Database, openWithRecovery } from './sqlite';

export { decrypt as decryptText, encrypt as encryptText } from './browser/browserCipher';
export type { Database, SqlRow, SqlValue } from './sqlite';

const ENGINE = [require.unstable_resolveWorker('expo-sqlite/web/worker'), engineFile];

async function download(address: string): Promise<void> {
  const file = await fetch(address);
  if (!file.ok) throw new Error(`A part of the database engine answered ${file.status}`);
  await file.arrayBuffer();
}

/**
 * Downloads the engine's files first, so that the engine gets them from the browser's cache. If the engine
 * itself failed to load them, no call would ever be answered, and it wouldn't retry. This way the call
 * fails, and the next one retries.
 */
async function loadEngine() {
  const [engine] = await Promise.all([import('expo-sqlite'), ...ENGINE.map(download)]);
  return engine;
}

let engine: ReturnType<typeof loadEngine> | undefined;
let loading = false;

const getEngine = () => {
  engine ??= loadEngine().catch((error) => {
    engine = undefined;
    throw error;
  });
  return engine;
};

/** Loads the engine before it is needed. On a line of 60 KB/s that takes 6 s. */
export async function preloadDatabase(): Promise<void> {
  await getEngine();
}

/** True while the database is being opened, which includes loading the engine. */
export const isEngineLoading = (): boolean => loading;

/** The engine waits for room on a full disk. After this time the user is told. */
const TIMEOUT_MS = 10_000;

const opening = new Map<string, Promise<SQLiteDatabase>>();

/** A retry while the engine is still waiting gets the answer of the first call. */
async function openFile(name: string): Promise<SQLiteDatabase> {
  const { openDatabaseAsync } = await getEngine();
  const opened = opening.get(name) ?? openDatabaseAsync(name).finally(() => opening.delete(name));
  opening.set(name, opened);
  return new Promise((resolve, reject) => {
    opened.then(resolve, reject);
    setTimeout(() => reject(new Error('The database can’t be opened')), TIMEOUT_MS);
  });
}

/** As on the phone, but the browser doesn't encrypt the file. */
export async function openDatabase(path: string, onClosed: () => void): Promise<Database> {
  loading = true;
  try {
    const { deleteDatabaseAsync } = await getEngine();
    return await openWithRecovery(path, { open: openFile, remove: deleteDatabaseAsync }, onClosed);
  } finally {
    loading = false;
  }
}
