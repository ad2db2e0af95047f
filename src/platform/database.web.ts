import { type Database, openNumbered } from './sqlite';

export { seal as sealText, unseal as unsealText } from './browserSeal';
export type { Database, SqlRow, SqlValue } from './sqlite';

/** The browser gives the files to one page at a time. A page that reloads lets go a moment late. */
const HAND_OVER = 2000;
/** The engine says nothing when its script can't be loaded. */
const LONGEST_START = 10_000;

const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

let held: Promise<void> | undefined;

/** Holds the files for as long as the page lives. */
function holdFiles(): Promise<void> {
  held ??= new Promise<void>((resolve, reject) => {
    const signal = AbortSignal.timeout(HAND_OVER);
    const forEver = () => new Promise<never>(() => resolve());
    navigator.locks
      .request('velmora-database', { signal }, forEver)
      .catch(() => reject(new Error('Another page has the database open')));
  }).catch((error) => {
    held = undefined;
    throw error;
  });
  return held;
}

async function open(path: string): Promise<Database> {
  const { deleteDatabaseAsync, openDatabaseAsync } = await import('expo-sqlite');
  return openNumbered(path, { open: openDatabaseAsync, remove: deleteDatabaseAsync });
}

async function giveUp(): Promise<never> {
  await pause(LONGEST_START);
  throw new Error('The database engine did not start');
}

let opened: Promise<Database> | undefined;

/** An engine that failed to start can't be started again in the same page. */
export async function openDatabase(path: string): Promise<Database> {
  await holdFiles();
  opened ??= Promise.race([open(path), giveUp()]);
  return opened;
}
