import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import type { Family } from './drawing';

/** How many pictures are drawn at the same time. More would only take more memory. */
const LANES = 12;

/** Writes beside the old file and renames, so that a bundler never reads half a picture. */
async function writeWhole(file: string, content: Uint8Array | string) {
  await mkdir(dirname(file), { recursive: true });
  const unfinished = `${file}.${process.pid}.part`;
  await writeFile(unfinished, content);
  await rename(unfinished, file);
}

interface Work {
  /** The folder that the paths of `files` start from. */
  root: string;
  /** A file that remembers, as hashes, from which sources the last run drew. */
  record: string;
  files: Family;
  /** Any text; when it differs from last time, all files are drawn again. */
  tool?: string;
}

/** Draws files that are missing or whose source changed, and deletes those that `files` no longer lists. */
export async function updateOutputs({ root, record, files, tool = '' }: Work) {
  const recordFile = join(root, record);
  const last: Record<string, string> = await readFile(recordFile, 'utf8')
    .then(JSON.parse)
    .catch(() => ({}));

  const now: Record<string, string> = {};
  for (const [file, { source }] of Object.entries(files))
    now[file] = createHash('sha1').update(tool).update(source).digest('base64url');

  const changed = Object.entries(files).filter(
    ([file]) => now[file] !== last[file] || !existsSync(join(root, file)),
  );
  const queue = changed.values();
  const lane = async () => {
    for (const [file, drawing] of queue) await writeWhole(join(root, file), await drawing.draw());
  };
  await Promise.all(Array.from({ length: LANES }, lane));

  const dropped = Object.keys(last).filter((file) => !(file in files));
  await Promise.all(dropped.map((file) => rm(join(root, file), { force: true })));
  if (changed.length || dropped.length) await writeWhole(recordFile, JSON.stringify(now, null, 1));
  return { drawn: changed.length, kept: Object.keys(files).length - changed.length };
}
