import { createHash } from 'node:crypto';
import { rm } from 'node:fs/promises';
import { connect, createServer, type Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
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

/** The socket that serves as the lock: the process that uses the data file listens there. */
export function lockSocketOf(file: string): string {
  const name = `velmora-${createHash('sha256').update(resolve(file)).digest('hex').slice(0, 16)}`;
  return process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(tmpdir(), `${name}.sock`);
}

/**
 * Makes sure that no other process uses the data file, since two would overwrite each other's data. The lock
 * ends with this process.
 */
export async function lockDataFile(file = DATA_FILE): Promise<void> {
  const path = lockSocketOf(file);
  if (await listenAt(path)) return;
  if (await isLocked(path)) {
    throw new UserError('Velmora already runs from this folder. Use that one, or stop it first.');
  }
  // Nobody listens: the socket is left over from a process that was killed.
  await rm(path, { force: true });
  await listenAt(path);
}
