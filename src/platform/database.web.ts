import { type Database, openNumbered } from './sqlite';

export { seal as sealText, unseal as unsealText } from './browser/browserSeal';
export type { Database, SqlRow, SqlValue } from './sqlite';

/** The browser gives the files to one page at a time; a page that reloads lets go a moment late. */
const HAND_OVER = 2000;
/** The engine says nothing when its script can't be loaded. */
const LONGEST_START = 10_000;

let holdsFiles = false;
let patience = HAND_OVER;

/** Holds the files for as long as the page lives. */
async function holdFiles(): Promise<void> {
  if (holdsFiles) return;
  const signal = AbortSignal.timeout(patience);
  holdsFiles = await new Promise<boolean>((resolve) => {
    const forEver = () => new Promise<never>(() => resolve(true));
    navigator.locks.request('velmora-database', { signal }, forEver).catch(() => resolve(false));
  });
  patience = 50;
  if (!holdsFiles) throw new Error('Another page has the database open');
}

async function start(path: string, onDamage: () => void): Promise<Database> {
  const { deleteDatabaseAsync, openDatabaseAsync } = await import('expo-sqlite');
  const files = {
    open: (name: string) => openDatabaseAsync(name),
    remove: (name: string) => deleteDatabaseAsync(name),
  };
  return openNumbered(path, files, onDamage);
}

const giveUp = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('The database engine did not start')), LONGEST_START);
  });

let failure: unknown;

/** As on the phone. An engine that failed to start can't be started again in the same page. */
export async function openDatabase(path: string, onDamage: () => void): Promise<Database> {
  await holdFiles();
  if (failure) throw failure;
  try {
    return await Promise.race([start(path, onDamage), giveUp()]);
  } catch (error) {
    failure = error;
    throw error;
  }
}
