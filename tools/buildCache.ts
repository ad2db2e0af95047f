import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

async function filesBelow(path: string): Promise<string[]> {
  const found = await stat(path).catch(() => undefined);
  if (!found) return [];
  if (found.isFile()) return [path];
  const entries = await readdir(path, { recursive: true, withFileTypes: true });
  return entries
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
}

async function hashOf(sources: readonly string[], settings: string): Promise<string> {
  const hash = createHash('sha256').update(settings);
  const files = (await Promise.all(sources.map(filesBelow))).flat();
  const contents = await Promise.all(files.map((file) => readFile(file)));
  files.forEach((file, index) => {
    hash.update(`\n${file}\n`).update(contents[index] ?? '');
  });
  return hash.digest('hex');
}

/** Runs `build` only when its sources or settings differ from those of the last success. */
export async function buildIfChanged(
  stampFile: string,
  sources: readonly string[],
  settings: string,
  build: () => Promise<void>,
): Promise<boolean> {
  const hash = await hashOf(sources, settings);
  const last = await readFile(stampFile, 'utf8').catch(() => '');
  if (last === hash) return false;
  await rm(stampFile, { force: true });
  await build();
  await mkdir(dirname(stampFile), { recursive: true });
  await writeFile(stampFile, hash);
  return true;
}
