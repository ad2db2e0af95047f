import { createHash } from 'node:crypto';
import { mkdir, rm } from 'node:fs/promises';
import { connect, createServer, type Server } from 'node:net';
import { dirname, resolve } from 'node:path';
import { UserError } from './run';

/** Where the services keep their data between two starts. */
export const DATA_FILE = 'data/services.json';

const listenAt = (path: string) =>
  new Promise<Server | undefined>((done) => {
    const server = createServer((guest) => guest.end());
    server.once('error', () => done(undefined));
    server.listen(path, () => done(server.unref()));
  });

const isLocked = (path: string) =>
  new Promise<boolean>((done) => {
    const guest = connect(path, () => {
      guest.destroy();
      done(true);
    });
    guest.once('error', () => done(false));
  });

/**
 * The socket that serves as the lock: the process that uses the data file listens there. It lies beside the
 * file, so that it belongs to the same user.
 */
export function lockSocketOf(file: string): string {
  if (process.platform !== 'win32') return `${file}.lock`;
  return `\\\\.\\pipe\\velmora-${createHash('sha256').update(resolve(file)).digest('hex').slice(0, 16)}`;
}

/**
 * Makes sure that no other process uses the data file, since two would overwrite each other's data. The lock
 * ends with this process.
 */
export async function lockDataFile(file = DATA_FILE): Promise<void> {
  const path = lockSocketOf(file);
  await mkdir(dirname(file), { recursive: true });
  if (await listenAt(path)) return;
  if (await isLocked(path)) {
    throw new UserError('Velmora already runs from this folder. Use that one, or stop it first.');
  }
  // Nobody listens: the socket is left over from a process that was killed.
  await rm(path, { force: true });
  await listenAt(path);
}
