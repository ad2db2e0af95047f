import { type Database, openNumbered } from './sqlite';

export { decrypt as decryptText, encrypt as encryptText } from './browser/browserCipher';
export type { Database, SqlRow, SqlValue } from './sqlite';

/** Only one page can use the files. After a reload, the old page may hold them a moment longer. */
const FIRST_TIMEOUT_MS = 2000;

let holdsFiles = false;
let timeoutMs = FIRST_TIMEOUT_MS;

/** Reserves the files for this page, until it is closed. */
async function holdFiles(): Promise<void> {
  if (holdsFiles) return;
  const signal = AbortSignal.timeout(timeoutMs);
  holdsFiles = await new Promise<boolean>((resolve) => {
    const forEver = () => new Promise<never>(() => resolve(true));
    navigator.locks.request('velmora-database', { signal }, forEver).catch(() => resolve(false));
  });
  timeoutMs = 50;
  if (!holdsFiles) throw new Error('Another page has the database open');
}

/**
 * Loads the worker's script before the engine does. If the engine failed to load it, no call would
 * ever be answered, and it would not try again. This way the call fails and the next one tries
 * again. The engine then gets the script from the browser's cache.
 */
async function loadEngine() {
  const script = await fetch(require.unstable_resolveWorker('expo-sqlite/web/worker'));
  if (!script.ok) throw new Error(`The database engine's script answered ${script.status}`);
  await script.arrayBuffer();
  return import('expo-sqlite');
}

let engine: ReturnType<typeof loadEngine> | undefined;
let loading = false;

/** True while the database is being opened. On a line of 60 KB/s, loading the engine takes 15 s. */
export const isEngineLoading = (): boolean => loading;

/** As on the phone. */
export async function openDatabase(path: string, onClosed: () => void): Promise<Database> {
  await holdFiles();
  loading = true;
  try {
    engine ??= loadEngine().catch((error) => {
      engine = undefined;
      throw error;
    });
    const { deleteDatabaseAsync, openDatabaseAsync } = await engine;
    const files = {
      open: (name: string) => openDatabaseAsync(name),
      remove: (name: string) => deleteDatabaseAsync(name),
    };
    return await openNumbered(path, files, onClosed);
  } finally {
    loading = false;
  }
}
