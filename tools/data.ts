import { createHash } from 'node:crypto';
import { rm } from 'node:fs/promises';
import { connect, createServer, type Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { Trouble } from './run';

/** Where the services keep their data between two starts. */
export const DATA_FILE = 'data/services.json';

const listenAt = (path: string) =>
  new Promise<Server | undefined>((done) => {
    const server = createServer((guest) => guest.end());
    server.once('error', () => done(undefined));
    server.listen(path, () => done(server.unref()));
  });

const isHeld = (path: string) =>
  new Promise<boolean>((done) => {
    const guest = connect(path, () => {
      guest.destroy();
      done(true);
    });
    guest.once('error', () => done(false));
  });

/** The process that uses the data file listens at this socket, so that others can tell. */
export function socketOf(file: string): string {
  const name = `velmora-${createHash('sha256').update(resolve(file)).digest('hex').slice(0, 16)}`;
  return process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(tmpdir(), `${name}.sock`);
}

/**
 * Makes sure that no other process uses the data file, since two would overwrite each other's data. The
 * claim ends with this process.
 */
export async function claimData(file = DATA_FILE): Promise<void> {
  const path = socketOf(file);
  if (await listenAt(path)) return;
  if (await isHeld(path)) {
    throw new Trouble('Velmora already runs from this folder. Use that one, or stop it first.');
  }
  // Nobody listens: the socket is left over from a process that was killed.
  await rm(path, { force: true });
  await listenAt(path);
}
